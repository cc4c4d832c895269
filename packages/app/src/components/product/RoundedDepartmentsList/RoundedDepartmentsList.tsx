/*
 * Shows placeholders while the store's departments load, then a carousel of pressable pictures, or
 * nothing if the store has none. Both states use the same container and strip settings, so the
 * swap keeps the row's height and padding.
 */
import { useWindowDimensions } from 'react-native';
import { useActionLink } from '~/contexts/actionLink/useActionLink';
import { useStoreBlock } from '~/contexts/selection/useStoreBlock';
import { useDepartmentsCarouselQuery } from '~/graphql/catalogue/departmentsCarousel';
import { useBreakpointValue } from '~/hooks/useBreakpointValue';
import { Carousel } from '~/components/kit/Carousel/Carousel';
import { Container, type ContainerProps } from '~/components/kit/Container/Container';
import { Shimmer } from '~/components/kit/Shimmer/Shimmer';
import { RoundedDepartment } from './RoundedDepartment';
import { sizes } from './RoundedDepartmentStyles';

/**
 * With a fraction such as 5.7 the sixth picture is cut off at the edge, which shows that the row
 * goes on.
 */
const slidesPerView = { base: 5, sm: 5.7, md: 7.5, lg: 9.5, xl: 11.5, '2xl': 12 };

/** The chosen store's departments as a row of round pictures that scrolls sideways. */
export function RoundedDepartmentsList(props: ContainerProps) {
  const { store, isLoading } = useStoreBlock(useDepartmentsCarouselQuery, 'cache-and-network');
  const { width, fontScale } = useWindowDimensions();
  // Large system text needs wider cards, so fewer may fit than the table says. At a width of 390
  // and a font scale of 1.3, 390 / 1.3 / 78 is about 3.8, which wins over 5. When no more
  // departments exist than fit, the carousel gets no `slidesPerView` at all.
  const inView = Math.min(useBreakpointValue(slidesPerView), width / fontScale / sizes.width);
  const onAction = useActionLink();

  const departments = store?.departments ?? [];
  // The list is also empty during loading, so `isLoading` must be checked too, or the placeholders
  // would never show.
  if (!isLoading && !departments.length) return null;
  const strip = { spaceBetween: 't0', paddingHorizontal: 't1' } as const;
  return (
    <Container minHeight={sizes.height} {...props}>
      {isLoading ? (
        <Carousel
          {...strip}
          data={placeholders}
          slidesPerView={inView}
          keyExtractor={String}
          renderItem={Placeholder}
        />
      ) : (
        <Carousel
          {...strip}
          data={departments}
          slidesPerView={departments.length > inView ? inView : undefined}
          keyExtractor={({ id }) => id}
          renderItem={(department) => (
            <RoundedDepartment
              {...department}
              onPress={() =>
                onAction({
                  __typename: 'ActionViewDepartment',
                  departmentId: department.id,
                  slug: department.slug,
                })
              }
            />
          )}
        />
      )}
    </Container>
  );
}

// the keys must differ from every department's id, or React would reuse a placeholder's place for that department
const placeholders = Array.from({ length: 10 }, (_, index) => `empty ${index}`);

/**
 * The parts add up to 60 + 6 + 10 = 76, which fits in the 80 of `sizes.height`.
 */
const Placeholder = () => (
  <Shimmer
    shape={{
      alignItems: 'center',
      height: sizes.height,
      parts: [
        { width: sizes.frame, height: sizes.frame, borderRadius: sizes.frame / 2, marginBottom: 6 },
        { width: sizes.frame, height: 10, turn: 1 },
      ],
    }}
  />
);
