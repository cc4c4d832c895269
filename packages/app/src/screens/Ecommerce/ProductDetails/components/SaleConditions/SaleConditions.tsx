import { Text } from '~/components/kit/Text/Text';
import { useProductDetails } from '../../ProductDetailsProvider';
import { discountLines, ruleLines } from '~/rules/saleConditions';

/** Stands under the price. */
export function DiscountDescription() {
  const { product, selectedVariant } = useProductDetails();
  if (!product) return null;
  return discountLines(product, selectedVariant?.percentage).map(({ key, parameters }) => (
    <Text key={key} i18nProps={parameters} color="gray.600" textAlign="center">
      {key}
    </Text>
  ));
}

export function DiscountRules() {
  const { product } = useProductDetails();
  if (!product) return null;
  return ruleLines(product).map(({ key, parameters }) => (
    <Text key={key} i18nProps={parameters} fontSize="xs" color="gray.600">
      {key}
    </Text>
  ));
}
