/*
 * Draws one or two rows of choices and reports each press to the caller. The categories first get
 * their "all" entries; the chosen category and subcategory are then worked out at each render from
 * the last press or, failing that, from the initial ids. Nothing is reported on mount or when the
 * categories change, only on a press.
 */
import { memo, useMemo, useState } from 'react';
import { Carousel } from '~/components/kit/Carousel/Carousel';
import { Container, type ContainerProps } from '~/components/kit/Container/Container';
import { textOf } from '~/components/kit/Text/Text';
import { sentenceCase } from '~/utils/text';
import { Pill, type PillVariant } from '../Pill/Pill';
import { DEFAULT_ALL, prepareCategories, type Category, type Subcategory } from './categories';
import { Tab } from './Tab';

interface CategorySelectorProps {
  /**
   * Pass the same array between renders. A new one, even with equal contents, counts as other
   * categories and discards what the customer pressed.
   */
  categories: readonly Category[];
  initialCategoryId?: string;
  initialSubCategoryId?: string;
  /** `level` is 0 for a whole category and 1 for a subcategory. A null id means all categories. */
  onChangeSelection: (id: string | null, level: 0 | 1) => void;
  /** Adds a first tab for all categories. */
  showMainAll?: boolean;
  /** The colours of the chosen subcategory. */
  style?: PillVariant;
  mb?: ContainerProps['mb'];
}

const idOf = ({ id }: Subcategory) => id;
/**
 * An id that isn't found gives -1, which becomes 0, so the carousel starts at its first item.
 */
const indexIn = (list: readonly Subcategory[], id: string) =>
  Math.max(
    0,
    list.findIndex((one) => one.id === id),
  );

/** Tabs for the categories, and under them the subcategories of the chosen one. */
export const CategorySelector = memo(function CategorySelector({
  categories,
  initialCategoryId,
  initialSubCategoryId,
  onChangeSelection,
  showMainAll,
  style,
  mb,
}: CategorySelectorProps) {
  const allName = textOf('component.category_selector.default_all');
  const prepared = useMemo(
    () => prepareCategories(categories, { allName, showMainAll }),
    [categories, allName, showMainAll],
  );

  // what the customer pressed counts until the caller passes other categories or another initial choice
  const initial = useMemo(
    () => ({ prepared, categoryId: initialCategoryId, subcategoryId: initialSubCategoryId }),
    [prepared, initialCategoryId, initialSubCategoryId],
  );
  // Each press remembers the `initial` object it was made under.
  const [pressed, setPressed] = useState<{
    initial: typeof initial;
    categoryId: string;
    subcategoryId?: string;
  }>();
  // The objects are compared by identity. Once `useMemo` makes a new `initial`, the old press no
  // longer matches and is ignored in that same render, with no effect needed to reset it.
  const choice = pressed?.initial === initial ? pressed : initial;

  // A missing or unknown id falls back to the first tab, which is "all" with `showMainAll`. An
  // empty list has no first tab, and nothing is drawn.
  const category = prepared.find(({ id }) => id === choice.categoryId) ?? prepared[0];
  if (!category) return null;
  const subcategories = category.children ?? [];
  // The first subcategory is the added "all", so a category opens on it unless another is chosen.
  // Without subcategories this is undefined, which hides the second row.
  const subcategory = subcategories.find(({ id }) => id === choice.subcategoryId) ?? subcategories[0];

  // The subcategory is left out of the new press, so the category starts again at "all".
  const chooseCategory = ({ id }: Category) => {
    onChangeSelection(id === DEFAULT_ALL ? null : id, 0);
    setPressed({ initial, categoryId: id });
  };
  const chooseSubcategory = ({ id }: Subcategory) => {
    // "All" inside category "2" reports ("2", 0), as if the category's tab were pressed;
    // subcategory "22" reports ("22", 1).
    if (id === DEFAULT_ALL) onChangeSelection(category.id, 0);
    else onChangeSelection(id, 1);
    setPressed({ initial, categoryId: category.id, subcategoryId: id });
  };

  // The second carousel has the category's id as its key, so another category mounts a new one and
  // doesn't inherit the scroll position.
  return (
    <Container mb={mb} bg="white">
      <Container role="radiogroup">
        <Container position="absolute" bottom="t0" left="t0" right="t0" height={1} bg="gray.200" />
        <Carousel
          data={prepared}
          keyExtractor={idOf}
          renderItem={(one) => (
            <Tab
              label={sentenceCase(one.name)}
              isSelected={one === category}
              onPress={() => chooseCategory(one)}
            />
          )}
          spaceBetween="t4"
          paddingHorizontal="t4"
          currentIndex={indexIn(prepared, category.id)}
        />
      </Container>
      {subcategory && (
        <Container role="radiogroup" aria-label={sentenceCase(category.name)} py="t5/2">
          <Carousel
            key={category.id}
            data={subcategories}
            keyExtractor={idOf}
            renderItem={(one) => (
              <Pill
                label={sentenceCase(one.name)}
                isSelected={one === subcategory}
                isOneOfMany
                variant={style}
                onPress={() => chooseSubcategory(one)}
              />
            )}
            paddingHorizontal="t4"
            currentIndex={indexIn(subcategories, subcategory.id)}
          />
        </Container>
      )}
    </Container>
  );
});
