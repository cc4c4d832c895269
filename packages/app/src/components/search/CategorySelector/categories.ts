export interface Subcategory {
  id: string;
  name: string;
}

export interface Category extends Subcategory {
  children?: readonly Subcategory[] | null;
}

/** The id of the choice "all", among the categories and among the subcategories of each. */
export const DEFAULT_ALL = 'all';

interface Preparation {
  /** The name of the choice "all". */
  allName: string;
  showMainAll?: boolean;
}

/** Puts a choice "all" before the subcategories of each category and, with `showMainAll`, before the categories. */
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
