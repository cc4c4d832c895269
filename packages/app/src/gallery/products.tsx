/*
 * Shows steppers, product cards and a carousel in the states a shop can produce. The steppers run
 * on made-up stock and weights, while the cards pick real entries out of the sample products by
 * name. The products come from one hook call and are passed down, so the strips fill in together
 * once the query has answered. The shop and cart wrappers stand outside the component that calls
 * the hook.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddToCartButton } from '~/components/cart/AddToCartButton/AddToCartButton';
import { stepsOf } from '~/rules/steps';
import { ProductComponent } from '~/components/product/Product/Product';
import { ProductCardShimmer } from '~/components/product/ProductList/ProductCardShimmer';
import { ProductsCarousel } from '~/components/product/ProductsCarousel/ProductsCarousel';
import type { CatalogueProduct } from '~/rules/product';
import { ShopCart } from '~/router/ShopCart';
import { Gallery, Row, Section } from './Gallery';
import { Session } from './Session';
import { useSampleProducts } from './useSampleProducts';
import { WholeApp } from './WholeApp';

/**
 * Section titles with the beginnings of the product names to show, in display order. The names
 * must match the start of a sample product's name exactly, including accents and capitals.
 */
const shown: Record<string, string[]> = {
  'Oferta, clube e atacado': ['Morango bandeja', 'Queijo brie', 'Abacate avocado'],
  'Variações e validade': ['Queijo minas frescal', 'Picanha Estância resfriada', 'Vitamina de abacate'],
  'Clube: mínimo, máximo e ambos': ['Requeijão cremoso', 'Queijo coalho', 'Uva sem semente'],
  'Peso, quantidade e limite': ['Banana-prata', 'Ovos brancos', 'Tomate italiano'],
  'Sem estoque e sem foto': ['Manjericão maço', 'Chá-preto a granel', 'Lanterna compacta'],
};

function Stepper({
  product,
  start,
  isWide,
}: {
  /**
   * Takes its type from stepsOf, so the samples follow whatever that function accepts.
   */
  product: Parameters<typeof stepsOf>[0];
  start: number;
  isWide?: boolean;
}) {
  // start counts only on mount; after that each change comes back through onChange and is passed
  // down again as the quantity.
  const [quantity, setQuantity] = useState(start);
  return (
    <AddToCartButton
      {...stepsOf(product)}
      initialQuantity={quantity}
      onChange={setQuantity}
      {...(isWide && { isAddWithSubtotal: true, addButtonSize: '48px' })}
    />
  );
}

/**
 * A first weight and the step after it: the start of 1.2 below is 0.6 plus three steps of 0.2, and
 * 0.8 is one step.
 */
const banana = { initialWeight: 0.6, incrementalWeight: 0.2 };

/**
 * With a stock of 3, the starts 0, 1 and 3 show an empty stepper, one in between and one that has
 * reached the whole stock. The banana pair compares an empty and a filled stepper in the wide
 * form.
 */
const Steppers = () => (
  <>
    <Section title="Em um cartão">
      <Row>
        {[0, 1, 3].map((start) => (
          <View key={start} style={styles.share}>
            <Stepper product={{ stock: 3 }} start={start} />
          </View>
        ))}
      </Row>
    </Section>
    <Section title="No carrinho">
      <View style={styles.cartRow}>
        <Stepper product={banana} start={1.2} />
      </View>
    </Section>
    <Section title="Nos detalhes">
      <Stepper product={banana} start={0} isWide />
      <Stepper product={banana} start={0.8} isWide />
    </Section>
  </>
);

const Strip = ({ title, products }: { title: string; products: CatalogueProduct[] }) => (
  <Section title={title}>
    <View style={styles.strip}>
      {products.map((product) => (
        <View key={product.id} style={styles.card}>
          <ProductComponent product={product} />
        </View>
      ))}
    </View>
  </Section>
);

/**
 * Each name takes the first product that starts with it. A name without a match gives an empty
 * array, which flatMap drops, so while products load the strips show their titles without cards.
 */
function Products() {
  const products = useSampleProducts();
  return (
    <Gallery title="Produtos">
      <Session />
      <Steppers />
      {Object.entries(shown).map(([title, names]) => (
        <Strip
          key={title}
          title={title}
          products={names.flatMap((name) => products.find((product) => product.name.startsWith(name)) ?? [])}
        />
      ))}
      <Section title="Carregando">
        <Row>
          <ProductCardShimmer />
          <ProductCardShimmer />
        </Row>
      </Section>
      <ProductsCarousel
        title="Ofertas da semana"
        products={products.slice(0, 30)}
        seeMoreAction={{ __typename: 'ActionSearch' }}
      />
    </Gallery>
  );
}

/** Product cards and steppers in their states, with the sample shop behind them. */
export default () => (
  <WholeApp>
    <ShopCart>
      <Products />
    </ShopCart>
  </WholeApp>
);

/**
 * The fixed widths hold the components to narrow spaces: 166 for a card in a strip, 136 for a
 * stepper in a cart row.
 */
const styles = StyleSheet.create({
  share: { flex: 1 },
  cartRow: { width: 136, alignSelf: 'flex-end' },
  strip: { flexDirection: 'row', gap: 8 },
  card: { width: 166 },
});
