/*
 * Shows a logged-in member the total saved above a list of purchases, and others a login screen.
 * One query feeds both the header and the cards, and the details screen's header later reads the
 * same query from the cache. Loading, failure and an empty history all go through the list's
 * `empty` slot, so `purchases` must be empty for any of them to appear.
 */
import { StyleSheet } from 'react-native';
import { NetworkStatus } from '@apollo/client';
import { NotLoggedInScreen } from '~/components/account/LoginGuards/NotLoggedInScreen';
import { Screen } from '~/components/frame/Screen/Screen';
import { Header } from '~/components/kit/Header/Header';
import { List } from '~/components/kit/List/List';
import { useHeaderPlace } from '~/hooks/useHeaderPlace';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { Shimmer, type Shape } from '~/components/kit/Shimmer/Shimmer';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { WhenLoaded } from '~/components/kit/WhenLoaded/WhenLoaded';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useEconomizometerQuery } from '~/graphql/savings/economizometer';
import { useHeaderColors } from '~/theme/colorScheme';
import { space } from '~/theme/tokens';
import { EconomizerItem, type EconomizerPurchase } from './components/EconomizerItem';
import { PurchasesDetails } from './components/PurchasesDetails';

/**
 * One element serves the logged-out screen, the header with the totals and the list without
 * purchases.
 */
const title = <Header title="screen.economizer.header.title" pt="t5" pb="t3" />;

/** What a member has saved with the club's prices. */
export const Economizer = () =>
  useConsumer().isLoggedIn ? (
    <SavingsMeter />
  ) : (
    <>
      {title}
      <NotLoggedInScreen />
    </>
  );

/**
 * Defined outside the component, so the list gets the same function at each render.
 */
const renderItem = ({ item }: { item: EconomizerPurchase }) => <EconomizerItem item={item} />;

/**
 * A component of its own, so that the query doesn't run for a customer who isn't logged in: hooks
 * can't be called conditionally inside Economizer.
 */
function SavingsMeter() {
  const { showSnackbar } = useSnackBar();
  const { data, loading, networkStatus, error, refetch } = useEconomizometerQuery({
    onError: () => showSnackbar('erro no economizômetro', 'danger'),
  });
  const summary = data?.economizometer;
  // While `loading` is true this is empty even if data is there, which brings up the placeholder
  // instead of cards.
  const purchases = (!loading && summary?.purchases) || [];
  // The hook has to run at each render, but its result is used only when there are purchases.
  // Otherwise the list gets the plain title, so a failure never appears under a total of zero.
  const header = useHeaderPlace(<PurchasesDetails summary={summary} />, title);
  const onRefreshScreen = () => void refetch().catch(() => {}); // `error` has the failure
  return (
    <Screen
      noScroll
      noScrollContentPadding="t0"
      wrapSafeArea={false}
      bgStatusBar={useHeaderColors().backgroundColor}
    >
      <List
        data={purchases}
        renderItem={renderItem}
        keyExtractor={({ purchase_id: id }) => id}
        {...(purchases.length ? header : { header: title })}
        empty={
          <WhenLoaded
            isLoading={loading}
            hasFailed={Boolean(error)}
            onRefetch={onRefreshScreen}
            placeholder={<Shimmer shape={placeholder} />}
          >
            <NegativeScreen
              iconProps={{ icon: 'piggy-bank', size: '8xl' }}
              title="screen.economizer.empty_screen.title"
              subtitle="screen.economizer.empty_screen.subtitle"
            />
          </WhenLoaded>
        }
        onRefresh={onRefreshScreen}
        isRefreshing={networkStatus === NetworkStatus.refetch}
        contentContainerStyle={styles.content}
        testID="clubEconomizerList"
      />
    </Screen>
  );
}

/**
 * Follows the measures of EconomizerItem: 84 high, the same margins, and 122 wide for the savings
 * box. Change them together, or the cards jump when the data arrives.
 */
const card: Shape = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  height: 84,
  marginHorizontal: space.t4,
  marginTop: space.t3,
  parts: [
    { width: 40, height: 40 },
    { gap: space.t2, parts: [{ width: 110 }, { width: 80, height: 20 }] },
    { width: 122, height: 56, borderRadius: 8, turn: 1 },
  ],
};
/**
 * The first three parts stand for PurchasesDetails, whose top padding is also 46; four cards
 * follow.
 */
const placeholder: Shape = {
  parts: [
    { width: 140, height: 14, marginTop: 46, alignSelf: 'center' },
    { width: 220, height: 56, marginVertical: space.t3, alignSelf: 'center' },
    { width: 200, height: 14, marginBottom: space.t5, alignSelf: 'center' },
    card,
    card,
    card,
    card,
  ],
};

/**
 * `flexGrow` lets the content fill the screen when the list is short or empty.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1, paddingBottom: space.t8 } });
