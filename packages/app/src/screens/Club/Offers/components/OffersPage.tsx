/*
 * Draws the chosen list as a grid, or whatever has to stand in for it. The checks run in a fixed
 * order: a missing unit, a failure, the shimmer while loading, and then the list with its own
 * empty state. Offers and handlers come from `useOffers`, and a press on an offer opens its
 * details by id.
 */
import { useCallback } from 'react';
import { View } from 'react-native';
import { List } from '~/components/kit/List/List';
import { gridStyles, ShimmerGrid } from '~/components/kit/List/ShimmerGrid';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { Text } from '~/components/kit/Text/Text';
import { Offer } from '~/components/offer/Offer/Offer';
import { OffersListShimmer } from '~/components/offer/OffersListShimmer/OffersListShimmer';
import { MissingUnit } from '~/components/store/MissingPlace/MissingUnit';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import type { AppSale } from '~/graphql/clubOffers/appSaleFragment';
import { useGrid } from '~/hooks/useGrid';
import { useNavigator } from '~/navigation/useNavigator';
import { useOffers } from '../OffersProvider';

const keyOf = ({ id }: AppSale) => id;
const placeholder = <OffersListShimmer length={1} height={382} imageSize={146} />;

/** The offers of the chosen list, in a grid. */
export function OffersPage() {
  const { type, offers, search, records, isLoading, hasFailed, ...list } = useOffers();
  const { favoriteUnit } = useConsumer();
  const { columns } = useGrid();
  const { navigate } = useNavigator();
  // The type goes along as `cardType`, from which the details screen tells offers to activate from
  // the others.
  const open = useCallback(
    ({ id }: AppSale) => navigate('offers_product_details', { id, cardType: type }),
    [navigate, type],
  );
  // Stays the same function until `type` or `open` changes, so a further page of offers doesn't
  // hand the list a new renderer.
  const renderOffer = useCallback(
    ({ item }: { item: AppSale }) => (
      <View style={gridStyles.cell}>
        <Offer
          item={item}
          type={type === 'activatable' ? 'activated' : 'general'}
          showAddToListButton
          onPress={open}
        />
      </View>
    ),
    [type, open],
  );

  // Without a unit the lists are disabled and would look empty, so this check comes first. It
  // stands after the hooks, which have to run on each render.
  if (!favoriteUnit) return <MissingUnit />;
  // Trying again is the same as a refresh: it reloads the departments and the other enabled list
  // as well.
  if (hasFailed) return <TryAgain onPress={list.onRefresh} />;
  // A new number of columns changes the `key` and mounts the list anew, since React Native's
  // `FlatList` doesn't accept another `numColumns` once mounted. The header shows the total in
  // `records`, not the number loaded: with 25 offers it says 25 while the first page holds 10.
  return (
    <ShimmerGrid visible={!isLoading} placeholder={placeholder}>
      <List
        key={columns}
        data={offers}
        renderItem={renderOffer}
        keyExtractor={keyOf}
        numColumns={columns}
        header={
          offers.length ? (
            <View style={gridStyles.header}>
              <Text px="t2" mb="t3" fontStyle="italic" color="gray.600" i18nProps={{ value: records }}>
                screen.club_sales.results
              </Text>
            </View>
          ) : null
        }
        empty={search ? <NoOffersFound /> : <NoOffers />}
        isLoadingMore={list.isLoadingMore}
        hasMoreFailed={list.hasMoreFailed}
        onEndReached={list.onFetchMore}
        onRefresh={list.onRefresh}
        isRefreshing={list.isRefreshing}
        contentContainerStyle={gridStyles.content}
      />
    </ShimmerGrid>
  );
}

const NoOffersFound = () => <NegativeScreen bg={null} title="component.club.offer.empty_search" />;

/**
 * Also shows when only a filter or a department leaves the list empty, because the choice depends
 * on the search term alone.
 */
const NoOffers = () => (
  <NegativeScreen
    bg={null}
    iconProps={{ icon: 'cart-shopping', size: '8xl' }}
    title="component.club.sales_board.empty_list.title"
    subtitle="component.club.sales_board.empty_list.subtitle"
  />
);
