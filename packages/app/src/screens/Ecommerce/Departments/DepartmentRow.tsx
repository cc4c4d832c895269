/*
 * Draws one department with a round picture and the names of its first subdepartments on a single
 * line. A press opens the search with the department's id.
 */
import { memo, useCallback } from 'react';
import { Container } from '~/components/kit/Container/Container';
import { ListItem } from '~/components/kit/ListItem/ListItem';
import { ProductImage } from '~/components/product/ProductImage/ProductImage';
import type { StoreDepartment } from '~/graphql/catalogue/departmentsWithSubdepartments';
import { useRouter } from '~/navigation/useRouter';

const shownChildren = 5;

/**
 * Filtering the list keeps the same department objects, so memo spares the rows that stay while a
 * customer types.
 */
export const DepartmentRow = memo(function DepartmentRow({ department }: { department: StoreDepartment }) {
  const { push } = useRouter();
  const { id, name, avatarImage, children } = department;
  // ListItem takes a component, not an element. A new function at each render would be a new
  // component type and mount the picture again, so it changes only with the image. The picture of
  // 46 in a circle of 50 leaves a white rim of 2.
  const Picture = useCallback(
    () => (
      <Container
        width={50}
        height={50}
        borderRadius={25}
        alignItems="center"
        justifyContent="center"
        bg="white"
      >
        <ProductImage imageUrl={avatarImage} size={46} missingSize={30} />
      </Container>
    ),
    [avatarImage],
  );
  return (
    <ListItem
      raw
      title={name}
      subtitle={children
        ?.slice(0, shownChildren)
        .map((child) => child.name)
        .join(', ')}
      subtitleProps={{ numberOfLines: 1 }}
      PrefixComponent={Picture}
      py="t3"
      testID={`departmentItem_${id}`}
      onPress={() => push(`/search?departmentId=${id}`)}
    />
  );
});
