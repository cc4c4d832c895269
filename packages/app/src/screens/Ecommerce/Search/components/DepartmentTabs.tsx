/*
 * Shows the departments above the results and passes a chosen one to the search. While the first
 * answer loads, a blank strip keeps their place; a search without tabs takes no room at all.
 */
import { Container } from '~/components/kit/Container/Container';
import { CategorySelector } from '~/components/search/CategorySelector/CategorySelector';
import { useSearch } from '../SearchProvider';

/** As high as the tabs with their row of subdepartments. */
const placeholder = <Container height={96} bg="white" />;

export function DepartmentTabs() {
  const { hasTabs, areTabsLoading, categories, categoryId, subdepartmentId, onChangeCategory } = useSearch();
  if (!hasTabs) return null;
  if (areTabsLoading) return placeholder;
  return (
    <CategorySelector
      categories={categories}
      initialCategoryId={categoryId}
      initialSubCategoryId={subdepartmentId}
      onChangeSelection={onChangeCategory}
    />
  );
}
