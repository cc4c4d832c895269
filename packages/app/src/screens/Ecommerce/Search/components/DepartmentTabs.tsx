import { Container } from '~/components/kit/Container/Container';
import { CategorySelector } from '~/components/search/CategorySelector/CategorySelector';
import { useSearch } from '../SearchProvider';

/** The height of the tabs with the parts of a department. */
const placeholder = <Container height={96} bg="white" />;

export function DepartmentTabs() {
  const { hasTabs, areTabsLoading, categories, categoryId, partId, onChangeCategory } = useSearch();
  if (!hasTabs) return null;
  if (areTabsLoading) return placeholder;
  return (
    <CategorySelector
      categories={categories}
      initialCategoryId={categoryId}
      initialSubCategoryId={partId}
      onChangeSelection={onChangeCategory}
    />
  );
}
