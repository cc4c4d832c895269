import { useState } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { space } from '~/theme/tokens';
import { collapsedTags, cutOf } from './collapsedRow';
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

const row = 'row';

/** The variants of a product to choose from. Where they are many, the last ones wait behind a tag that counts them. */
export function VariantTags<Item extends Variant>({
  variants,
  selectedVariant,
  onSelect,
}: VariantTagsProps<Item>) {
  /** Of the row and of each tag; a hidden one keeps the width that it had. */
  const [widths, setWidths] = useState<Record<string, number | undefined>>({});
  const [isExpanded, setExpanded] = useState(false);

  const measure =
    (id: string) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setWidths((known) => (known[id] === layout.width ? known : { ...known, [id]: layout.width }));

  const last = variants.length - 1;
  const cut = isExpanded
    ? last
    : (cutOf(
        variants.map(({ id }) => widths[id]),
        widths[row] ?? Infinity,
      ) ?? last);

  return (
    <View testID="variants" onLayout={measure(row)} style={styles.row}>
      {collapsedTags(variants, cut, selectedVariant?.id).map((variant) => {
        const isSelected = variant.id === selectedVariant?.id;
        return (
          <VariantTag
            key={variant.id}
            variant={isSelected ? 'primary' : 'default'}
            accessibilityLabel={null}
            aria-pressed={isSelected}
            accessibilityState={{ selected: isSelected }}
            onLayout={measure(variant.id)}
            onPress={() => onSelect(variant)}
          >
            {variant.name}
          </VariantTag>
        );
      })}
      {cut < last && (
        <VariantTag accessibilityLabel={null} aria-expanded={false} onPress={() => setExpanded(true)}>
          {`+ ${last - cut} `}
          <AwesomeIcon icon="chevron-down" size="xs" color="gray.500" />
        </VariantTag>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginHorizontal: space.t1 },
});
