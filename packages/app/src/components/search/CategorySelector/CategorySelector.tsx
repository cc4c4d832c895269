import { memo, useMemo, useState } from 'react';
import { Carousel } from '~/components/kit/Carousel/Carousel';
import { Container, type ContainerProps } from '~/components/kit/Container/Container';
import { textOf } from '~/components/kit/Text/Text';
import { sentenceCase } from '~/utils/text';
import { Pill, type PillVariant } from '../Pill/Pill';
import { DEFAULT_ALL, prepareCategories, type Category, type Subcategory } from './categories';
import { Tab } from './Tab';

interface CategorySelectorProps {
  categories: readonly Category[];
  initialCategoryId?: string;
  initialSubCategoryId?: string;
  /** `level` is 0 for a whole category and 1 for a part of one. No id means all categories. */
  onChangeSelection: (id: string | null, level: 0 | 1) => void;
  /** Begins with a tab for all categories. */
  showMainAll?: boolean;
  /** The colours of the chosen part. */
  style?: PillVariant;
  mb?: ContainerProps['mb'];
}

const idOf = ({ id }: Subcategory) => id;
const placeOf = (list: readonly Subcategory[], id: string) =>
  Math.max(
    0,
    list.findIndex((one) => one.id === id),
  );

/** Tabs for the categories, and under them the parts of the chosen one. */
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

  // a choice holds for the list and the first choice that it was made with
  const first = useMemo(
    () => ({ prepared, category: initialCategoryId, part: initialSubCategoryId }),
    [prepared, initialCategoryId, initialSubCategoryId],
  );
  const [pressed, setPressed] = useState<{ after: typeof first; category?: string; part?: string }>();
  const choice = pressed?.after === first ? pressed : first;

  const category = prepared.find(({ id }) => id === choice.category) ?? prepared[0];
  if (!category) return null;
  const parts = category.children ?? [];
  const part = parts.find(({ id }) => id === choice.part) ?? parts[0];

  const chooseCategory = ({ id }: Category) => {
    onChangeSelection(id === DEFAULT_ALL ? null : id, 0);
    setPressed({ after: first, category: id });
  };
  const choosePart = ({ id }: Subcategory) => {
    if (id === DEFAULT_ALL) onChangeSelection(category.id, 0);
    else onChangeSelection(id, 1);
    setPressed({ after: first, category: category.id, part: id });
  };

  return (
    <Container mb={mb} bg="white">
      <Container>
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
          currentIndex={placeOf(prepared, category.id)}
        />
      </Container>
      {part && (
        <Container py="t5/2">
          <Carousel
            key={category.id}
            data={parts}
            keyExtractor={idOf}
            renderItem={(one) => (
              <Pill
                label={sentenceCase(one.name)}
                isSelected={one === part}
                variant={style}
                onPress={() => choosePart(one)}
              />
            )}
            paddingHorizontal="t4"
            currentIndex={placeOf(parts, part.id)}
          />
        </Container>
      )}
    </Container>
  );
});
