/*
 * Draws one product with its picture, quantity stepper, name, prices, offers, variants and tags.
 * `useProductCartItem` is the card's link to the cart: it supplies the product's cart item and
 * chosen variant, and takes the changes from the stepper and the variant select. The quantity and
 * the variant's percentage are derived from it at each render, so the card keeps no copy of its
 * own. A press on the card goes to the product's details, while the stepper and the variant select
 * handle their own presses.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { CatalogueProduct } from '~/rules/product';
import { useProductCartItem } from '~/contexts/cart/useProductCartItem';
import { useLink } from '~/navigation/useLink';
import { useNavigator } from '~/navigation/useNavigator';
import { AddToCartButton } from '~/components/cart/AddToCartButton/AddToCartButton';
import { stepsOf } from '~/rules/steps';
import { ProductExpirationTag } from '../ProductExpirationTag/ProductExpirationTag';
import { ProductImage } from '../ProductImage/ProductImage';
import { ProductPrice } from '../ProductPrice/ProductPrice';
import { SpecialProductTip } from '../SpecialProductTip/SpecialProductTip';
import { Tag } from '~/components/kit/Tag/Tag';
import { Text } from '~/components/kit/Text/Text';
import { LinkTexts } from '~/components/kit/Touchable/LinkTexts';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { VariantSelect } from '../VariantSelect/VariantSelect';
import { cardOffers, cardPrices } from '~/rules/cardPrices';
import { formatNumber } from '~/utils/numbers';
import { useCardStyles } from './styles';

/** A product's card in lists and carousels. */
export const ProductComponent = memo(function ProductComponent({ product }: { product: CatalogueProduct }) {
  // `memo` skips a render while `product` is the same object. Changes of theme, cart or variant
  // still get through, because they come from these hooks and not from the props.
  const styles = useCardStyles();
  const { navigate } = useNavigator();
  // The one source for both the chosen variant and the quantity. Read them from here and not from
  // `product`, or the stepper and the prices could disagree with the cart.
  const { cartItem, selectedVariant, onChangeVariant, onChangeQuantity } = useProductCartItem(product);
  // Shared by the name's link and the card's press handler, so both lead to the same page.
  const target = { id: product.id, slug: product.slug };
  // Where the link has an `href`, the name carries it, and the card gives up its role and label
  // and leaves the tab order with `tabIndex` -1. Without one, the card itself is the link and is
  // labelled with the product's name.
  const link = useLink('product_details', target);
  // in the storefront the name is the link, and a second one around it would be one more stop of the Tab key
  const isLink = !link.href;
  // Goes to `cardPrices` and `cardOffers` alike, so the price and the offers below it refer to the
  // same variant. It is undefined when no variant is chosen or the variant has no percentage, and
  // then the full price shows: 32,90 in the card's test.
  const percentage = selectedVariant?.percentage;
  // A product that isn't in the cart counts as 0. The stepper starts from this number, and the
  // expiry tag hides once it is above 0.
  const quantity = cartItem?.quantity ?? 0;

  return (
    <Touchable
      role={isLink ? 'link' : undefined}
      tabIndex={isLink ? undefined : -1}
      holdsButtons
      hitSlop={0}
      accessibilityLabel={isLink ? product.name : null}
      testID={`productItem${product.id}`}
      onPress={() => navigate('product_details', target)}
      style={styles.card}
    >
      <View style={styles.picture}>
        <ProductImage imageUrl={product.image} />
        <View style={styles.expiry}>
          <ProductExpirationTag type="card" date={product.expirationDate} qtInCart={quantity} />
        </View>
        <View style={styles.stepper}>
          <AddToCartButton
            {...stepsOf(product)}
            about={product.name}
            initialQuantity={quantity}
            onChange={onChangeQuantity}
          />
        </View>
      </View>
      <LinkTexts>
        <Text raw {...link} numberOfLines={2} fontWeight="500" style={styles.name}>
          {product.name}
        </Text>
        <View style={styles.sums}>
          <ProductPrice
            {...cardPrices(product, percentage)}
            withDiscountProps={earlierPriceText}
            weightableTag={product.incrementalWeight ? soldByWeight : undefined}
          />
          {cardOffers(product, percentage).map(({ key, parameters }) => (
            <Text key={key} i18nProps={parameters} fontSize="xs" color="gray.600" textAlign="center">
              {key}
            </Text>
          ))}
        </View>
      </LinkTexts>

      <View style={styles.marks}>
        <View style={styles.tags}>
          {product.variants?.length ? (
            <VariantSelect
              product={product}
              selectedVariant={selectedVariant}
              onChangeVariant={onChangeVariant}
            />
          ) : null}
          {product.discount && product.discount > 0 ? (
            <Tag size="xs" variant="secondary">{`${formatNumber(product.discount)}%`}</Tag>
          ) : null}
          {product.quantityDescription ? (
            <Tag size="xs" numberOfLines={1}>
              {product.quantityDescription}
            </Tag>
          ) : null}
        </View>
        <SpecialProductTip product={product} size="sm" />
      </View>
    </Touchable>
  );
});

/** The earlier price may wrap below the price, where the card has room for a line of this height. */
const earlierPriceText = { fontSize: 'sm', lineHeight: 18 } as const;
/**
 * Passed only for products with `incrementalWeight`, and makes `ProductPrice` add its text for a
 * price per kilogram. As a constant outside the component, it stays the same object between
 * renders.
 */
const soldByWeight = { isWeightable: true, fontSize: 'xs' } as const;
