/*
 * Shows the products on one shopping list, with paging, refreshing, ticking and deleting. The
 * outer component checks the login and reads the route; Products gets the rows and actions from
 * useShoppingListDetails and passes them to List. A row calls back with its item, and the change
 * returns as new items from the hook, so no state is kept here. Without rows, the customer sees a
 * request for a store, a placeholder, or the message for an empty list.
 */
import { StyleSheet } from 'react-native';
import { NotLoggedInScreen } from '~/components/account/LoginGuards/NotLoggedInScreen';
import { Screen } from '~/components/frame/Screen/Screen';
import { Container } from '~/components/kit/Container/Container';
import { List } from '~/components/kit/List/List';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { WhenLoaded } from '~/components/kit/WhenLoaded/WhenLoaded';
import { ListName, PadEdge } from '~/components/lists/ListHeading';
import { ShoppingListShimmer } from '~/components/lists/ShoppingListsList/ShoppingListShimmer';
import { MissingStore } from '~/components/store/MissingPlace/MissingStore';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useNavigator } from '~/navigation/useNavigator';
import { pageValue } from '~/theme/pageValue';
import { space } from '~/theme/tokens';
import { ShoppingListDetailsItem } from './ShoppingListDetailsItem';
import { useShoppingListDetails } from './useShoppingListDetails';

/**
 * Shared by both branches, so the status bar has the same colour whether or not the customer is
 * logged in.
 */
const statusBar = { bgStatusBar: 'client.primary.backgroundColor' } as const;

/** The products on one of the customer's lists. */
export function ShoppingListDetails() {
  const { params } = useNavigator<'shopping_list_details'>();
  const id = params?.id ?? '';
  return useConsumer().isLoggedIn ? (
    <Products key={id} id={id} name={params?.list_name ?? ''} />
  ) : (
    <NotLoggedInScreen {...statusBar} />
  );
}

/**
 * Must be mounted with the list's id as its key. The hook creates its Ticks once, for the first id
 * it gets, so an instance reused for another list would send ticks to the former one.
 */
function Products({ id, name }: { id: string; name: string }) {
  // Products that the store doesn't sell are already left out of the items. If a first page holds
  // only such products, isLoading stays true while further pages can be loaded, so the message for
  // an empty list doesn't show too early.
  const list = useShoppingListDetails(id);

  return (
    <Screen {...statusBar} noScroll noScrollContentPadding="t0" backgroundColor="white">
      <List
        data={list.items}
        keyExtractor={({ modelId }) => modelId}
        renderItem={({ item, index }) => (
          <ShoppingListDetailsItem
            item={item}
            index={index}
            onToggle={() => void list.toggleCheckItem(item)}
            onDelete={() => void list.onDeleteShoppingListItem(item)}
          />
        )}
        header={
          <>
            <PadEdge />
            <ListName>{name}</ListName>
          </>
        }
        empty={
          list.hasStore ? (
            <WhenLoaded
              {...list}
              placeholder={
                <Container px="t4">
                  <ShoppingListShimmer />
                </Container>
              }
            >
              <NegativeScreen
                iconProps={{ icon: 'list', size: '8xl' }}
                title="screen.shopping_lists.empty_list_item.title"
                subtitle="screen.shopping_lists.empty_list_item.subtitle"
              />
            </WhenLoaded>
          ) : (
            <MissingStore />
          )
        }
        onEndReached={() => void list.onFetchMore()}
        isLoadingMore={list.isLoadingMore}
        hasMoreFailed={list.hasMoreFailed}
        onRefresh={() => void list.onRefetch()}
        isRefreshing={list.isRefetching}
        contentContainerStyle={styles.content}
        testID="list"
      />
    </Screen>
  );
}

/**
 * flexGrow lets the content fill the height even when there are few rows or none.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: pageValue('--list-inset', 0), paddingBottom: space.t8 },
});
