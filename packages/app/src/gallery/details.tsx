/*
 * Shows combos, a long list of variants and a few product showcases for the selected store.
 * Details first makes sure that a store is selected; only then do the product and carousel queries
 * run, and their results fill the sections. The product ids aren't fixed but looked up by name in
 * the loaded list.
 */
import { StyleSheet, View } from 'react-native';
import { FeaturedComboItem } from '~/components/product/FeaturedComboItem/FeaturedComboItem';
import { useSelectedStore } from '~/contexts/selection/selection';
import { useEcommerceProductCarouselsQuery } from '~/graphql/catalogue/ecommerceProductCarousels';
import { useProductsListQuery } from '~/graphql/catalogue/productsList';
import { useGetAllStoresQuery } from '~/graphql/stores/getAllStores';
import { ShopCart } from '~/router/ShopCart';
import { ProductShowcase } from '~/screens/Ecommerce/ProductDetails/components/ProductShowcase/ProductShowcase';
import { VariantTags } from '~/screens/Ecommerce/ProductDetails/components/VariantTags/VariantTags';
import { ProductDetailsProvider } from '~/screens/Ecommerce/ProductDetails/ProductDetailsProvider';
import { Gallery, Section } from './Gallery';
import { Session } from './Session';
import { WholeApp } from './WholeApp';

/**
 * Beginnings of product names, matched with startsWith, so case and accents must agree with the
 * catalogue.
 */
const shown = ['Queijo minas frescal', 'Morango bandeja', 'Alcatra Estância', 'Lanterna compacta'];

const cuts =
  'Peça inteira,Em bifes,Em cubos,Moída,Em tiras finas,Para assar,Para churrasco,Em iscas,Com osso,Limpa';
/**
 * Ids are the positions as strings, '0' to '9'. The selected one, variants[8], is therefore 'Com
 * osso' with id '8', and it stays selected because onSelect does nothing.
 */
const variants = cuts.split(',').map((name, id) => ({ id: String(id), name }));
const ignore = () => {};

function Details() {
  const [store, select] = useSelectedStore();
  // Keeps a store that is already selected and otherwise takes the first of the list, or null when
  // the list is empty.
  useGetAllStoresQuery({ onCompleted: ({ stores }) => store ?? select(stores?.[0]?.id ?? null) });
  const storeId = store?.id ?? '';
  // Both queries are skipped until a store is selected, so the fallback id isn't sent. Just one
  // page of 400 products is loaded; a name beyond it isn't found.
  const { data } = useProductsListQuery({ variables: { storeId, page: 1, pageSize: 400 }, skip: !store });
  const home = useEcommerceProductCarouselsQuery({ variables: { storeId }, skip: !store }).data?.store;
  const products = data?.ecommerceProducts?.products ?? [];
  return (
    <Gallery title="Detalhes">
      <Session />
      <Section title="Combos">
        <View style={styles.strip}>
          {home?.carousels?.map(
            (combo) =>
              combo?.imageUrl && (
                <View key={combo.name}>
                  <FeaturedComboItem combo={{ ...combo, image: combo.imageUrl }} />
                </View>
              ),
          )}
        </View>
      </Section>
      <Section title="Muitas variações">
        <VariantTags variants={variants} selectedVariant={variants[8]} onSelect={ignore} />
      </Section>
      {shown.map((name) => {
        // Takes the first match only. Without one, or before the products arrive, id is undefined
        // and this name draws nothing.
        const id = products.find((product) => product?.name.startsWith(name))?.id;
        return (
          id && (
            <View key={id} style={styles.product}>
              <ProductDetailsProvider id={id}>
                <ProductShowcase />
              </ProductDetailsProvider>
            </View>
          )
        );
      })}
    </Gallery>
  );
}

/** Product details and combos in their states, with the sample shop behind them. */
export default () => (
  <WholeApp>
    <ShopCart>
      <Details />
    </ShopCart>
  </WholeApp>
);

/**
 * The negative margin lets a showcase extend 16 past the column on both sides.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', gap: 8, height: 232 },
  product: { marginHorizontal: -16, marginTop: 24 },
});
