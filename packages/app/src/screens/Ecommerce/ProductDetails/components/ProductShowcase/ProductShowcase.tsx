/*
 * Lays out the main part of the product page: the picture with its tags, the variants, the price
 * with its conditions, the cart stepper and the shopping list button. Everything about the product
 * comes from the context of ProductDetailsProvider, which the child components read for
 * themselves, so few props are passed down. Choosing a variant goes back through onChangeVariant,
 * and the selection and prices return from the same context.
 */
import { StyleSheet, View } from 'react-native';
import { Container } from '~/components/kit/Container/Container';
import { ProductExpirationTag } from '~/components/product/ProductExpirationTag/ProductExpirationTag';
import { ProductPrice } from '~/components/product/ProductPrice/ProductPrice';
import { Showcase } from '~/components/product/Showcase/Showcase';
import { SpecialProductTip } from '~/components/product/SpecialProductTip/SpecialProductTip';
import { Tag } from '~/components/kit/Tag/Tag';
import { Text } from '~/components/kit/Text/Text';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { space } from '~/theme/tokens';
import { formatNumber } from '~/utils/numbers';
import { useProductDetails } from '../../ProductDetailsProvider';
import { AddToCartWithSubtotal } from '../AddToCartWithSubtotal/AddToCartWithSubtotal';
import { AddToShoppingList } from '../AddToShoppingList/AddToShoppingList';
import { DiscountDescription, DiscountRules } from '../SaleConditions/SaleConditions';
import { VariantTags } from '../VariantTags/VariantTags';

/** The product's picture, variants, prices and description, with the buttons for the cart and the shopping lists. */
export function ProductShowcase() {
  const { product, productPrices, variants, selectedVariant, onChangeVariant, hasReachedLimit } =
    useProductDetails();
  // Only a logged-in customer gets the list button. As that component queries the lists when it
  // mounts, a guest's page doesn't send the query from here.
  const { isLoggedIn } = useConsumer();
  // The provider derives the prices from the product, so they are missing together. Checking both
  // satisfies the types.
  if (!product || !productPrices) return null;
  // Decides where the space under the price goes. With conditions the price has no margin and the
  // block below it has t4, which keeps the conditions close to the price. Without them the price
  // has t5 and the block t0, or t4 if the limit message is shown. An empty wholesale list counts
  // as no condition.
  const hasConditions = Boolean(product.clubSale || product.wholesale?.length);
  return (
    <Showcase
      imageUrl={product.image}
      name={product.name}
      overlay={<Marks />}
      commonNote="screen.product_details.common_product_info"
      description={product.description}
      descriptionTitle="screen.product_details.additional_info"
      descriptionTestID="moreInfoProduct"
    >
      {variants.length > 0 && (
        <VariantTags variants={variants} selectedVariant={selectedVariant} onSelect={onChangeVariant} />
      )}
      <ProductPrice
        {...productPrices}
        priceProps={{ fontSize: '4xl', letterSpacing: '-0.8px' }}
        withDiscountProps={{ fontSize: 'lg' }}
        weightableTag={{ isWeightable: Boolean(product.incrementalWeight), fontSize: 'lg' }}
        columnGap="t5/2"
        mb={hasConditions ? 't0' : 't5'}
      />
      <Container mb={hasConditions || hasReachedLimit ? 't4' : 't0'}>
        <DiscountDescription />
        {hasReachedLimit && (
          <Text color="danger.color" textAlign="center">
            screen.product_details.limit_reached
          </Text>
        )}
      </Container>
      <AddToCartWithSubtotal />
      {isLoggedIn && <AddToShoppingList modelId={product.modelId} />}
      <DiscountRules />
    </Showcase>
  );
}

/** The tags in the picture's corners. */
function Marks() {
  const { product } = useProductDetails();
  if (!product) return null;
  // A discount of 0 or an empty description must give null below, not itself: React Native fails
  // on a bare number or string outside a Text, which a shorter && could leave there.
  const { discount, quantityDescription, expirationDate } = product;
  return (
    <>
      <View style={[styles.marks, styles.left]}>
        {discount ? (
          <Tag size="sm" variant="secondary" mx="t2">
            {formatNumber(discount)}%
          </Tag>
        ) : null}
        {quantityDescription ? (
          <Tag size="sm" mx="t2">
            {quantityDescription}
          </Tag>
        ) : null}
        <ProductExpirationTag date={expirationDate} type="detail" />
      </View>
      <View style={[styles.marks, styles.right]}>
        <SpecialProductTip product={product} />
      </View>
    </>
  );
}

/**
 * The left group is moved out by t2, which cancels the t2 side margin of its tags, so they start
 * exactly at the edge.
 */
const styles = StyleSheet.create({
  marks: { position: 'absolute', top: space.t1, gap: space['t3/2'] },
  left: { left: -space.t2, alignItems: 'flex-start' },
  right: { right: 0 },
});
