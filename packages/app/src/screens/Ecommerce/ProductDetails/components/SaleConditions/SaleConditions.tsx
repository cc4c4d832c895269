import { Text } from '~/components/kit/Text/Text';
import { useProductDetails } from '../../ProductDetailsProvider';
import { discountLines, ruleLines } from '~/rules/saleConditions';

/** The lower prices with their quantities, shown under the price. */
export function DiscountDescription() {
  const { product, selectedVariant } = useProductDetails();
  if (!product) return null;
  return discountLines(product, selectedVariant?.percentage).map(({ key, parameters }) => (
    <Text key={key} i18nProps={parameters} color="gray.600" textAlign="center">
      {key}
    </Text>
  ));
}

/** The rules of the club's price, shown as small print. */
export function DiscountRules() {
  const { product } = useProductDetails();
  if (!product) return null;
  return ruleLines(product).map(({ key, parameters }) => (
    <Text key={key} i18nProps={parameters} fontSize="xs" color="gray.600">
      {key}
    </Text>
  ));
}
