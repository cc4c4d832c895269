/*
 * Draws a product's picture, name and prices as one card that opens the product's details when
 * pressed. It is memoized on the product object, so a list that renders again with the same object
 * doesn't redraw the card; a product changed in place would go unnoticed.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CatalogueProduct } from '../../contexts/cart/product';
import { useNavigator } from '../../hooks/useNavigator';
import { radius, shadows, space } from '../../theme/tokens';
import { ProductImage } from '../ProductImage/ProductImage';
import { ProductPrice } from '../ProductPrice/ProductPrice';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';

/** The card by which a product shows itself in lists and carousels. */
export const ProductComponent = memo(function ProductComponent({ product }: { product: CatalogueProduct }) {
  // Only the id travels to the details screen, not the product itself.
  const { navigate } = useNavigator();
  return (
    <Touchable
      role="link"
      hitSlop={0}
      accessibilityLabel={product.name}
      testID={`productItem${product.id}`}
      onPress={() => navigate('product_details', { id: product.id })}
      style={styles.card}
    >
      <View style={styles.picture}>
        <ProductImage imageUrl={product.image} />
      </View>
      <Text raw fontSize="md" fontWeight="500" textAlign="center" numberOfLines={2}>
        {product.name}
      </Text>
      <ProductPrice price={product.price} priceWithDiscount={product.priceWithDiscount} />
    </Touchable>
  );
});

/**
 * The fixed height of the picture lets names start at the same level in cards side by side, and
 * flexGrow lets a card fill the room its row leaves.
 */
const styles = StyleSheet.create({
  card: {
    ...shadows.card,
    flexGrow: 1,
    padding: space.t2,
    borderRadius: radius.control,
    backgroundColor: '#fff',
  },
  picture: { height: 120, alignItems: 'center' },
});
