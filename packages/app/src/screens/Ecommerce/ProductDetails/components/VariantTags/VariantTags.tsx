/*
 * Draws a product's variants as a radio group that starts collapsed when the tags need too much
 * room. Each tag and the row report their widths after layout, and from these each render works
 * out the last tag to show. The selection belongs to the caller, while the widths and the expanded
 * state live here.
 */
import { useState } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { textOf } from '~/components/kit/Text/Text';
import { space } from '~/theme/tokens';
import { collapsedTags, lastTagShown } from './collapsedRow';
import { VariantTag } from './VariantTag';

interface Variant {
  id: string;
  name?: string | null;
}

interface VariantTagsProps<Item extends Variant> {
  variants: readonly Item[];
  selectedVariant?: Item | null;
  onSelect: (variant: Item) => void;
}

/**
 * The row's width shares one record with the tags' widths, so no variant may have this id.
 */
const rowId = 'row';

/** The variants of a product to choose from. If there are many, a tag with the number of hidden ones shows the rest. */
export function VariantTags<Item extends Variant>({
  variants,
  selectedVariant,
  onSelect,
}: VariantTagsProps<Item>) {
  /** The widths of the row and of each tag, by id. A hidden tag keeps its last width. */
  const [widths, setWidths] = useState<Record<string, number | undefined>>({});
  const [isExpanded, setExpanded] = useState(false);

  // An unchanged width returns the same record, so React has no new state to draw and layout
  // reports can't keep causing each other.
  const measure =
    (id: string) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setWidths((known) => (known[id] === layout.width ? known : { ...known, [id]: layout.width }));

  const last = variants.length - 1;
  const tagWidths = variants.map(({ id }) => widths[id]);
  // An index, not a count. With 8 variants last is 7, and if lastTagShown gives 4, the extra tag
  // says "+ 3". Pressing it makes this 7, which removes that tag, and nothing here collapses the
  // row again. Until the row is measured, its width counts as unlimited.
  const lastShown = isExpanded ? last : (lastTagShown(tagWidths, widths[rowId] ?? Infinity) ?? last);

  return (
    <View
      role="radiogroup"
      aria-label={textOf('component.variant_sheet.title')}
      onLayout={measure(rowId)}
      style={styles.row}
    >
      {collapsedTags(variants, lastShown, selectedVariant?.id).map((variant) => {
        const isSelected = variant.id === selectedVariant?.id;
        return (
          <VariantTag
            key={variant.id}
            variant={isSelected ? 'primary' : 'default'}
            accessibilityLabel={null}
            role="radio"
            actsAtOnce
            aria-checked={isSelected}
            onLayout={measure(variant.id)}
            onPress={() => onSelect(variant)}
          >
            {variant.name}
          </VariantTag>
        );
      })}
      {lastShown < last && (
        <VariantTag accessibilityLabel={null} aria-expanded={false} onPress={() => setExpanded(true)}>
          {`+ ${last - lastShown} `}
          <AwesomeIcon icon="chevron-down" size="xs" color="gray.500" />
        </VariantTag>
      )}
    </View>
  );
}

/**
 * The margin lies outside the width that onLayout reports, so the stored row width is what the
 * tags can really fill.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginHorizontal: space.t1 },
});
