/*
 * Lists the products of one purchase, 15 at a time, under a header with the purchase's totals. The
 * route's id feeds two separate queries: the paged products here, and the header's look into the
 * list of purchases. So either can be there without the other, and a failed page of products
 * leaves the totals in place.
 */
import { StyleSheet, View } from 'react-native';
import { usePagination } from '~/client/usePagination';
import { NotLoggedInScreen } from '~/components/account/LoginGuards/NotLoggedInScreen';
import { Screen } from '~/components/frame/Screen/Screen';
import { List } from '~/components/kit/List/List';
import { Shimmer, type Shape } from '~/components/kit/Shimmer/Shimmer';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { Text } from '~/components/kit/Text/Text';
import { WhenLoaded } from '~/components/kit/WhenLoaded/WhenLoaded';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useEconomizometerItemsQuery } from '~/graphql/savings/economizometerItems';
import { translate } from '~/i18n/translate';
import { useNavigator } from '~/navigation/useNavigator';
import { useHeaderColors } from '~/theme/colorScheme';
import { space } from '~/theme/tokens';
import { EconomizerDetailsHeader } from './components/EconomizerDetailsHeader';
import { PurchaseLine, type EconomizerPurchaseItem } from './components/PurchaseLine';

/**
 * The query's first page and usePagination both take this size; with different sizes, pages would
 * overlap or leave gaps.
 */
const pageSize = 15;

/** The products of one purchase. */
export function EconomizerDetails() {
  const id = useNavigator<'economizer_details'>().params?.id ?? '';
  // The key mounts a new Purchase when the id changes, so that pages and state of one purchase
  // don't carry over to another.
  return useConsumer().isLoggedIn ? <Purchase key={id} id={id} /> : <NotLoggedInScreen />;
}

/**
 * Stays the same function between renders, as it needs nothing from the component.
 */
const renderItem = ({ item }: { item: EconomizerPurchaseItem }) => <PurchaseLine item={item} />;

function Purchase({ id }: { id: string }) {
  const { showSnackbar } = useSnackBar();
  // Shared by the first load and the paging, so both failures give the same message.
  const tellFailure = () => showSnackbar(translate('errors.unexpected'), 'warning');
  const queryResponse = useEconomizometerItemsQuery({
    variables: { purchaseId: id, page: 1, pageSize },
    onError: tellFailure,
  });
  // `pages` holds the loading flags and the handlers. WhenLoaded gets all of them for the empty
  // list, while the list itself takes those for further pages and for pulling to refresh.
  const { data, ...pages } = usePagination({ queryResponse, pageSize, onError: tellFailure });
  return (
    <Screen
      noScroll
      noScrollContentPadding="t0"
      wrapSafeArea={false}
      bgStatusBar={useHeaderColors().backgroundColor}
    >
      <List
        data={data?.economizometerItems?.items ?? []}
        renderItem={renderItem}
        // a receipt can list a product twice
        keyExtractor={(_, index) => String(index)}
        header={<EconomizerDetailsHeader id={id} />}
        pinnedHeader={
          <View style={styles.table}>
            <Text role="heading" fontSize="md" fontWeight="600">
              screen.economizer_details.table_header
            </Text>
          </View>
        }
        empty={<WhenLoaded {...pages} placeholder={<Shimmer shape={placeholder} />} />}
        onEndReached={() => void pages.onFetchMore()}
        isLoadingMore={pages.isLoadingMore}
        hasMoreFailed={pages.hasMoreFailed}
        onRefresh={() => void pages.onRefetch()}
        isRefreshing={pages.isRefetching}
        contentContainerStyle={styles.content}
        testID="purchase"
      />
    </Screen>
  );
}

/**
 * Has the height of 56 and the side padding of a PurchaseLine without a discount, to keep the rows
 * in place when the products arrive.
 */
const row: Shape = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: space.t4,
  height: 56,
  paddingHorizontal: space.t4,
  parts: [{ flex: 1 }, { width: 48, turn: 1 }, { width: 56, turn: 1 }],
};
/**
 * White like the real lines, which bring their own background.
 */
const placeholder: Shape = { parts: [row, row, row, row], backgroundColor: '#fff' };

/**
 * The table's heading has its own white ground, so that it matches the lines below it.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: space.t8 },
  table: { paddingVertical: space.t3, paddingHorizontal: space.t4, backgroundColor: '#fff' },
});
