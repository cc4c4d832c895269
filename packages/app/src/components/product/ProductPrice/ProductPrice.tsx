/*
 * Shows what the customer pays and, when there is a reduction, the earlier price struck through.
 * With a `price` of 32.9 and a `priceWithDiscount` of 16.45, the large text is 16,45 and the
 * struck one 32,90. Callers can style the two texts separately, and font sizes may differ by
 * breakpoint.
 */
import { StyleSheet } from 'react-native';
import { useBreakpointValue } from '~/hooks/useBreakpointValue';
import { pageValue } from '~/theme/pageValue';
import { space, type Breakpoint, type FontSize } from '~/theme/tokens';
import { currency } from '~/utils/currency';
import { Container, type ContainerProps } from '~/components/kit/Container/Container';
import { Text, type TextProps } from '~/components/kit/Text/Text';

/**
 * A size per breakpoint needs `base`, the value for widths that have no entry of their own.
 */
type Size = FontSize | ({ base: FontSize } & { [name in Breakpoint]?: FontSize });
type PriceTextProps = Omit<Partial<TextProps>, 'children' | 'fontSize'> & { fontSize?: Size };

type ProductPriceProps = Omit<ContainerProps, 'children'> & {
  price: number;
  /** The reduced price. Without one, or with 0, the customer pays `price`. */
  priceWithDiscount?: number | null;
  /**
   * The object alone isn't enough: the text per kilogram appears only if `isWeightable` is true.
   */
  weightableTag?: { isWeightable: boolean; fontSize?: FontSize };
  priceProps?: PriceTextProps;
  withDiscountProps?: PriceTextProps;
};

/**
 * A plain size becomes `{ base: size }`, so the hook is called in both cases and the order of
 * hooks stays the same.
 */
const useSize = (size: Size) => useBreakpointValue(typeof size === 'string' ? { base: size } : size);

export function ProductPrice({
  price,
  priceWithDiscount,
  weightableTag,
  priceProps: { fontSize = 'lg', ...priceProps } = {},
  withDiscountProps: { fontSize: earlierSize = 'md', ...earlierProps } = {},
  style,
  ...props
}: ProductPriceProps) {
  // Font sizes are taken out of the text props above, because `Text` needs the resolved value. The
  // remaining props are spread last and can override the defaults, such as the colour.
  const size = useSize(fontSize);
  const sizeOfEarlier = useSize(earlierSize);
  // Null, undefined, 0 and negative values all count as no reduction. The struck text also needs a
  // `price` other than 0.
  const isReduced = Boolean(priceWithDiscount && priceWithDiscount > 0);
  return (
    <Container testID="price" {...props} style={[styles.prices, style]}>
      <Text raw textAlign="center" fontWeight="700" fontSize={size} letterSpacing={-0.2} {...priceProps}>
        {currency(isReduced ? priceWithDiscount : price)}
        {weightableTag?.isWeightable && (
          <Text fontWeight="600" color="gray.600" fontSize={weightableTag.fontSize ?? 'xs'}>
            screen.product_details.kg_price
          </Text>
        )}
      </Text>
      {isReduced && price ? (
        <Text raw textDecoration="line-through" color="gray.600" fontSize={sizeOfEarlier} {...earlierProps}>
          {currency(price)}
        </Text>
      ) : null}
    </Container>
  );
}

/**
 * The caller's `style` comes after this one in the array, so it wins where both set the same
 * property.
 */
const styles = StyleSheet.create({
  prices: {
    // shows the earlier price on the left, but wraps it below the current one where a line is too short for both
    flexDirection: 'row-reverse',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: pageValue('--price-place', 'center'),
    columnGap: space['t3/2'],
  },
});
