/*
 * Shows a pill with the current variant and, after a press, a sheet with one radio row per
 * variant. The choice itself belongs to the caller: a row only reports its variant through
 * `onChangeVariant`, and the mark moves when a new `selectedVariant` comes back. The component's
 * own state is just whether the sheet is open and whether it ever was.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import type { CatalogueProduct, ProductVariant } from '~/rules/product';
import { makeStyles } from '~/theme/ThemeContext';
import { radius, space } from '~/theme/tokens';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { ContentSheet, ScrollView } from '~/components/kit/BottomSheet/ContentSheet';
import { ListItem } from '~/components/kit/ListItem/ListItem';
import { radioMark } from '~/components/kit/ListItem/radioMark';
import { Text, textOf } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';

interface VariantSelectProps {
  /**
   * `variants` may be missing or contain nulls. The nulls are removed before the rows are
   * numbered, so [A, null, B] gives the test ids 0 and 1 without a gap.
   */
  product: Pick<CatalogueProduct, 'name' | 'variants'>;
  /**
   * Compared by id, so another object for the same variant still marks its row. Without a
   * selection the pill has no text and its label is the product's name alone.
   */
  selectedVariant?: ProductVariant | null;
  onChangeVariant: (variant: ProductVariant) => void;
}

/** Shows the chosen variant of a product ("whole", "sliced"), and opens a sheet to choose another. */
export function VariantSelect({ product, selectedVariant, onChangeVariant }: VariantSelectProps) {
  const styles = usePillStyles();
  // Half the window's height is the most the rows may take, such as 400 of 800; a longer list
  // scrolls inside the sheet.
  const { height } = useWindowDimensions();
  const [isOpen, setOpen] = useState(false);
  // Stays true after the first press. Pills that nobody presses thus never mount a sheet, while a
  // closed sheet stays mounted and receives `open={false}` instead of vanishing.
  const [wasOpened, setWasOpened] = useState(false);
  return (
    <>
      <Touchable
        accessibilityLabel={[selectedVariant?.name, product.name].filter(Boolean).join(': ')}
        aria-haspopup="dialog"
        onPress={() => {
          // React applies both updates in one render, so the sheet mounts already open.
          setWasOpened(true);
          setOpen(true);
        }}
        style={styles.pill}
      >
        <Text raw capitalize numberOfLines={1} fontSize="xs" fontWeight="500" flexShrink={1}>
          {selectedVariant?.name ?? ''}
        </Text>
        <AwesomeIcon icon="chevron-down" size={9} color="gray.600" />
      </Touchable>
      {wasOpened && (
        <ContentSheet open={isOpen} onClose={() => setOpen(false)} title="component.variant_sheet.title">
          <Text raw color="gray.600">
            {product.name}
          </Text>
          <ScrollView
            role="radiogroup"
            aria-label={textOf('component.variant_sheet.title')}
            style={{ maxHeight: height / 2 }}
          >
            {product.variants
              ?.filter((variant) => variant !== null)
              .map((variant, index) => (
                <ListItem
                  key={variant.id}
                  raw
                  role="radio"
                  actsAtOnce
                  needsLook
                  aria-checked={variant.id === selectedVariant?.id}
                  title={variant.name}
                  PrefixComponent={radioMark(variant.id === selectedVariant?.id)}
                  testID={`list_item_variant_${index}`}
                  onPress={() => onChangeVariant(variant)}
                />
              ))}
          </ScrollView>
        </ContentSheet>
      )}
    </>
  );
}

/**
 * The pill is as wide as its text, up to the full width of its parent; beyond that the name
 * shrinks to one cut-off line and the chevron remains.
 */
const usePillStyles = makeStyles(({ colors }) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    flexShrink: 1,
    maxWidth: '100%',
    gap: space.t1,
    minHeight: 24,
    paddingHorizontal: space.t2,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.gray[300],
    borderRadius: radius.full,
    backgroundColor: '#fff',
  },
}));
