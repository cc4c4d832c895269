/*
 * Lays the departments out as a navigation strip for the web page. The query's store supplies the
 * list, and each department becomes an action that gives both its link and its press. The
 * scrolling `div`, the hook for its place and the arrows share one ref.
 */
import { useRef } from 'react';
import { StripArrows } from '~/components/kit/Carousel/StripArrows.site';
import { useStripPlace } from '~/components/kit/Carousel/useStripPlace.site';
import { useActionAddress } from '~/contexts/actionLink/useActionAddress';
import { useActionLink } from '~/contexts/actionLink/useActionLink';
import { useStoreBlock } from '~/contexts/selection/useStoreBlock';
import { useDepartmentsCarouselQuery } from '~/graphql/catalogue/departmentsCarousel';
import { RoundedDepartment } from './RoundedDepartment';

/** The chosen store's departments in one row, spread over the width of the page. */
export function RoundedDepartmentsList() {
  const { store } = useStoreBlock(useDepartmentsCarouselQuery, 'cache-and-network');
  const onAction = useActionLink();
  const addressOf = useActionAddress();
  const strip = useRef<HTMLDivElement>(null);
  // The ids are joined into one string, such as "3,7,12", so a refetched array with the same
  // departments in the same order gives an equal value.
  useStripPlace(strip, store?.departments?.map(({ id }) => id).join());
  return (
    <nav className="strip departments">
      <div ref={strip}>
        {store?.departments?.map((department) => {
          const { id: departmentId, slug } = department;
          const action = { __typename: 'ActionViewDepartment', departmentId, slug };
          return (
            <RoundedDepartment
              key={departmentId}
              {...department}
              link={addressOf(action)}
              onPress={() => onAction(action)}
            />
          );
        })}
      </div>
      <StripArrows strip={strip} />
    </nav>
  );
}
