/*
 * Shows the club's unit selector and its offers with data from GraphQL queries. UnitLines steps
 * through the units and keeps the choice in the consumer context, while each Offers section runs
 * its own query and draws the cards it gets. Both need the providers of WholeApp around them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/kit/Button/Button';
import { Offer, type OfferProps } from '~/components/offer/Offer/Offer';
import { OfferDetails } from '~/components/offer/OfferDetails/OfferDetails';
import { OffersListShimmer } from '~/components/offer/OffersListShimmer/OffersListShimmer';
import { UnitSelectViewContainer } from '~/components/store/UnitSelect/UnitSelectViewContainer';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useAppSalesHomeQuery } from '~/graphql/clubOffers/appSalesHome';
import { useGetUnitsQuery } from '~/graphql/stores/getUnits';
import { Gallery, Section } from './Gallery';
import { WholeApp } from './WholeApp';

/** Each press selects the next unit. */
function UnitLines() {
  const { data } = useGetUnitsQuery();
  const { favoriteUnit, handleChangeFavoriteUnit } = useConsumer();
  const [isLoading, setLoading] = useState(false);
  const units = data?.units ?? [];
  const next = () => {
    // Gives -1 when there is no favourite or it isn't in the list, so index + 1 becomes 0 and the
    // first unit is taken.
    const index = units.findIndex(({ _id }) => _id === favoriteUnit?._id);
    // The remainder wraps from the last unit to the first: with three units, index 2 leads to 3 %
    // 3 = 0. An empty list is skipped, as there is no unit to pass on.
    if (units.length) handleChangeFavoriteUnit(units[(index + 1) % units.length]);
  };
  return (
    <Section title="Loja do clube">
      <UnitSelectViewContainer loading={isLoading} onTouch={next} />
      <UnitSelectViewContainer loading={isLoading} records={12} onTouch={next} />
      <Button size="sm" onPress={() => setLoading(!isLoading)}>
        {isLoading ? 'Mostrar' : 'Carregar'}
      </Button>
    </Section>
  );
}

const ignorePress = () => {};

function Offers({ title, type }: { title: string; type: OfferProps['type'] }) {
  // Only the activated type sets activatable, so the general and exclusive sections send equal
  // variables and differ just in how they draw the offers.
  const variables = { page: 1, pageSize: 40, unit: '0001', activatable: type === 'activated' };
  // Null entries are dropped because the cards read offer.id. The result stays undefined while
  // there is no data, which shows the shimmer; an empty list shows no cards instead.
  const offers = useAppSalesHomeQuery({ variables }).data?.appSales?.appSales.filter((one) => one !== null);
  return (
    <Section title={title}>
      {offers ? (
        <View style={styles.offers}>
          {offers.map((offer) => (
            <View key={offer.id} style={type === 'exclusive' ? styles.wide : styles.narrow}>
              <Offer showAddToListButton item={offer} type={type} onPress={ignorePress} />
            </View>
          ))}
        </View>
      ) : (
        <OffersListShimmer length={2} />
      )}
      {offers?.[0] && type !== 'exclusive' && <OfferDetails item={offers[0]} type={type} />}
    </Section>
  );
}

/**
 * Two narrow cards take 80% of a row plus the gap, and a third wraps; wide cards at 83% get a row
 * each.
 */
const styles = StyleSheet.create({
  offers: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  wide: { width: '83%' },
  narrow: { width: '40%' },
});

/** The components of the club's screens. */
export default () => (
  <WholeApp>
    <Gallery title="Clube">
      <UnitLines />
      <Offers title="Ofertas do clube" type="general" />
      <Offers title="Ofertas para ativar" type="activated" />
      <Offers title="Escolhidas para o cliente" type="exclusive" />
    </Gallery>
  </WholeApp>
);
