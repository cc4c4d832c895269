/*
 * Lists the products of a raffle in a grid whose number of columns comes from `useGrid`. The title
 * and a sentence about the rules are the list's header, so they scroll away with the products. A
 * press on that sentence opens the rules through the parent's `onChangeActiveScreen`. The list
 * scrolls by itself, which is why the parent turns off its own scrolling for this page.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '~/components/kit/Card/Card';
import { Image } from '~/components/kit/Image/Image';
import { List } from '~/components/kit/List/List';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { useGrid } from '~/hooks/useGrid';
import type { RaffleInfo } from '~/graphql/points/getRaffleById';
import { textsIn } from '~/i18n/textsIn';
import { makeStyles } from '~/theme/ThemeContext';
import { radius, space } from '~/theme/tokens';
import type { RafflePageProps } from './DetailsScreen';

/**
 * Derived from the raffle's type, so a change to the products there reaches this page at compile
 * time. `rules` can be null, hence `NonNullable`.
 */
type RaffleProduct = NonNullable<RaffleInfo['rules']>['products'][number];

const texts = textsIn('screen.raffle_products');

/** The products that earn lucky numbers. */
export function ProductsScreen({ raffle, onChangeActiveScreen }: RafflePageProps) {
  const { columns } = useGrid();
  // Names may repeat, so the index is added to the key: two products called `Suco` at the start
  // become `Suco-0` and `Suco-1`. The three parts of the sentence sit inside one `Text`, so that
  // they wrap as running text and not as three blocks.
  return (
    <List
      data={raffle.rules?.products ?? []}
      renderItem={renderItem}
      keyExtractor={({ name }, index) => `${name}-${index}`}
      numColumns={columns}
      header={
        <View style={styles.header}>
          <Text role="heading" fontSize="lg" fontWeight="700" textAlign="center">
            {texts('title')}
          </Text>
          <Text textAlign="center">{texts('message.first_line')}</Text>
          <Touchable accessibilityLabel={null} onPress={() => onChangeActiveScreen('rules')}>
            <Text raw textAlign="center">
              <Text>{texts('message.rules_start')}</Text>
              <Text fontWeight="700" color="info.color" textDecoration="underline">
                {texts('message.rules_mid')}
              </Text>
              <Text>{texts('message.rules_end')}</Text>
            </Text>
          </Touchable>
        </View>
      }
      contentContainerStyle={styles.content}
      testID="raffle_products"
    />
  );
}

/**
 * Lives outside the component so that its identity stays the same between renders.
 */
const renderItem = ({ item }: { item: RaffleProduct }) => <Product product={item} />;

function Product({ product }: { product: RaffleProduct }) {
  const frame = useFrame();
  return (
    <View style={styles.cell}>
      <Card p="t2" flexGrow={1}>
        <View style={frame.picture}>
          <Image source={{ uri: product.image ?? '' }} width={100} height={100} resizeMode="contain" />
        </View>
        <Text raw fontSize="md" fontWeight="700" mt="t2">
          {product.name}
        </Text>
      </Card>
    </View>
  );
}

/**
 * The border takes its colour from the theme, so it needs `makeStyles`; the plain sizes below do
 * not.
 */
const useFrame = makeStyles(({ colors }) => ({
  picture: {
    alignItems: 'center',
    borderWidth: 1,
    borderColor: colors.gray[200],
    borderRadius: radius.card,
  },
}));

/**
 * Cells share a row's width equally. Each pads itself by `space.t1`, so neighbours stand two of
 * these apart, and at the edges the same distance results from the cell's padding plus that of the
 * content.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: space.t1, paddingVertical: space.t4 },
  header: { gap: space.t1, paddingHorizontal: space.t3, paddingBottom: space.t3 },
  cell: { flex: 1, padding: space.t1 },
});
