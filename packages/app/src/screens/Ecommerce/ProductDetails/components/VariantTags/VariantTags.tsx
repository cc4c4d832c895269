import { useState } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { AwesomeIcon } from '../../../../../components/AwesomeIcon/AwesomeIcon';
import { space } from '../../../../../theme/tokens';
import { metrics } from '../../../../../utils/metrics';
import { collapsedTags, measureTag, type MeasuredRow } from './collapsedRow';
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

/** The variants of a product to choose from. Where they are many, the last ones wait behind a tag that counts them. */
export function VariantTags<Item extends Variant>({
  variants,
  selectedVariant,
  onSelect,
}: VariantTagsProps<Item>) {
  const [row, setRow] = useState<MeasuredRow>({});
  const [isExpanded, setExpanded] = useState(false);

  const isCollapsed = !isExpanded && row.cut !== undefined && row.cut < variants.length - 1;
  const cut = isCollapsed ? (row.cut as number) : variants.length - 1;

  const measure =
    (index: number) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setRow((known) => measureTag(known, index, layout, metrics.device_width / 2));

  return (
    <View style={styles.row}>
      {collapsedTags(variants, cut, selectedVariant?.id).map((variant, index) => {
        const isSelected = variant.id === selectedVariant?.id;
        return (
          <VariantTag
            key={variant.id}
            variant={isSelected ? 'primary' : 'default'}
            accessibilityLabel={null}
            aria-pressed={isSelected}
            accessibilityState={{ selected: isSelected }}
            onLayout={isExpanded ? undefined : measure(index)}
            onPress={() => onSelect(variant)}
          >
            {variant.name}
          </VariantTag>
        );
      })}
      {isCollapsed && (
        <VariantTag accessibilityLabel={null} aria-expanded={false} onPress={() => setExpanded(true)}>
          {`+ ${variants.length - cut - 1} `}
          <AwesomeIcon icon="chevron-down" size="xs" color="gray.500" />
        </VariantTag>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', paddingHorizontal: space.t1 },
});
