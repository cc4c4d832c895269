/*
 * Shows the sample products as one scrolling list inside the app and cart wrappers. The hook hands
 * over its products in a single array, so paging happens here: the list gets a slice from the
 * start, and each request for more lengthens that slice.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FloatCart } from '~/components/cart/FloatCart/FloatCart';
import { ProductList } from '~/components/product/ProductList/ProductList';
import { ShopCart } from '~/router/ShopCart';
import { Session } from './Session';
import { useSampleProducts } from './useSampleProducts';
import { WholeApp } from './WholeApp';

/**
 * With 60 products loaded the list shows 24, then 48, then 60, because slice stops at the end of
 * the array even when the count has gone past it.
 */
const pageSize = 24;

function Results() {
  const products = useSampleProducts();
  const [shown, setShown] = useState(pageSize);
  return (
    <View style={styles.page}>
      <View style={styles.session}>
        <Session />
      </View>
      <View style={styles.list}>
        <ProductList
          products={products.slice(0, shown)}
          loading={products.length === 0}
          totalFound={products.length}
          searchedText="tudo"
          selectedCategory="Mercado"
          onGetMore={() => setShown(shown + pageSize)}
          loadingMore={shown < products.length}
        />
      </View>
      <FloatCart />
    </View>
  );
}

/** A long list of products that scrolls by itself, with the cart's bar over its foot. */
export default () => (
  <WholeApp>
    <ShopCart>
      <Results />
    </ShopCart>
  </WholeApp>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#f5f5f5' },
  session: { marginHorizontal: 16 },
  list: { flex: 1, marginTop: 16 },
});
