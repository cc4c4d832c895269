export interface Subcategory {
  id: string;
  name: string;
}

export interface Category extends Subcategory {
  children?: readonly Subcategory[] | null;
}

/** The id of the entries that stand for all categories, or for all parts of one. */
export const DEFAULT_ALL = 'all';

interface Preparation {
  /** What those entries are called. */
  allName: string;
  showMainAll?: boolean;
}

/** The categories as the customer chooses among them: whatever has parts can be had whole, too. */
export function prepareCategories(
  categories: readonly Category[],
  { allName, showMainAll }: Preparation,
): Category[] {
  const all = { id: DEFAULT_ALL, name: allName };
  const prepared = categories.map((category) => ({
    ...category,
    children: category.children?.length ? [all, ...category.children] : [],
  }));
  return showMainAll && prepared.length ? [{ ...all, children: [] }, ...prepared] : prepared;
}
