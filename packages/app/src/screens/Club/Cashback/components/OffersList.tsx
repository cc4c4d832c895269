/*
 * Shows a title and, under it, a short carousel of offers that give cashback. `OffersList` takes
 * the whole cashback value as its props and hands it on to `Offers`, which looks up the favorite
 * unit and then picks one of five views: no unit, loading, failed, empty or the carousel. The data
 * arrives ready-made, and `refreshOffers` behind the retry view is the way to ask for it again. A
 * press on a tile, be it an offer or the last one, opens the same full list.
 */
import { StyleSheet, View } from 'react-native';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Carousel } from '~/components/kit/Carousel/Carousel';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { OffersListShimmer } from '~/components/offer/OffersListShimmer/OffersListShimmer';
import { MissingUnit } from '~/components/store/MissingPlace/MissingUnit';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import type { AppSale } from '~/graphql/clubOffers/appSaleFragment';
import { useBreakpointValue } from '~/hooks/useBreakpointValue';
import { textsIn } from '~/i18n/textsIn';
import { useRouter } from '~/navigation/useRouter';
import { Icons } from '~/resources/icons/Icons';
import { useTheme } from '~/theme/ThemeContext';
import { radius, space } from '~/theme/tokens';
import type { CashbackValue } from '../useCashback';
import { CashbackOffer } from './CashbackOffer';

const texts = textsIn('screen.cashback_main.sales');

/** The list of all offers that give cashback. */
const allOffers = '/club_offers?type=general&cashback=TRUE';

/** A few offers that give cashback. Each one opens the whole list. */
export const OffersList = (value: CashbackValue) => (
  <>
    <Text role="heading" fontWeight="700" textAlign="center" style={styles.title}>
      {texts('title')}
    </Text>
    <Offers {...value} />
  </>
);

/**
 * Stands among the offers as a list item and is also its own key. Its literal type lets `tile ===
 * showMore` narrow the other branch to `AppSale`.
 */
const showMore = 'show_more';
type Tile = AppSale | typeof showMore;

/**
 * The order of the checks matters. Without a unit the query is skipped and `sales` is empty, and
 * after a failed load it is empty too, so testing the length any earlier would tell the customer
 * that there are no offers.
 */
function Offers({ sales, hasMoreSales, loadingSales, haveSalesFailed, refreshOffers }: CashbackValue) {
  const { favoriteUnit } = useConsumer();
  const { push } = useRouter();
  // The shimmer and the carousel share this number, so the tiles keep their width when the offers
  // arrive. The fraction lets a part of the next tile show: 2.35 is two whole tiles and about a
  // third of another.
  const slidesPerView = useBreakpointValue({ base: 2.35, sm: 3.35, md: 4.35, lg: 5.35, xl: 6.35 });
  if (!favoriteUnit) return <MissingUnit />;
  if (loadingSales) return <OffersListShimmer pl="t4" slidesPerView={slidesPerView} />;
  if (haveSalesFailed) return <TryAgain onPress={refreshOffers} />;
  if (!sales.length)
    return (
      <NegativeScreen
        internalIconProps={{ source: Icons.no_cashback, size: 100 }}
        title={texts('empty_list.title')}
        subtitle={texts('empty_list.message')}
      />
    );
  // With 12 records the carousel gets 5 offers and the extra tile, 6 in all; with exactly 5
  // records it gets just the offers.
  return (
    <Carousel<Tile>
      data={hasMoreSales ? [...sales, showMore] : sales}
      keyExtractor={(tile) => (tile === showMore ? showMore : tile.id)}
      renderItem={(tile) => (
        <Touchable
          role="link"
          accessibilityLabel={null}
          hitSlop={0}
          onPress={() => push(allOffers)}
          style={styles.tile}
        >
          {tile === showMore ? <ShowMore /> : <CashbackOffer offer={tile} />}
        </Touchable>
      )}
      slidesPerView={slidesPerView}
      paddingHorizontal="t4"
    />
  );
}

const Crossed = Icons.no_cashback;

/**
 * The signs are `aria-hidden`, so a screen reader gets just the text below them. The press is
 * handled by the `Touchable` around the tile.
 */
function ShowMore() {
  const { primary, primaryLight } = useTheme().colors.client;
  return (
    <View style={[styles.more, { borderColor: primary.backgroundColor }]}>
      <View style={styles.signs} aria-hidden>
        <Crossed size={36} color={primaryLight.color} />
        <Text raw fontSize="2xl" color={primaryLight.color}>
          =
        </Text>
        <AwesomeIcon icon="dollar-sign" size="3xl" color={primaryLight.color} />
      </View>
      <Text fontWeight="700" textAlign="center" textDecoration="underline">
        {texts('show_more')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingTop: space.t6, paddingBottom: space.t4, paddingHorizontal: space.t4, letterSpacing: 0.4 },
  tile: { flex: 1, marginBottom: space.t10 },
  more: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.t4,
    padding: space.t2,
    borderWidth: 2,
    borderRadius: radius.control,
  },
  signs: { flexDirection: 'row', alignItems: 'center', gap: space.t2 },
});
