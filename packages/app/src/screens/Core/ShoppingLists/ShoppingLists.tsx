/*
 * Shows a logged-in customer's shopping lists and lets them create, open, rename, delete or put a
 * list into the cart; a guest gets the login screen instead. The hook for the lists supplies both
 * the data and the loading state, and its club flag decides which actions the rows offer and where
 * a press leads. Creating and renaming share one bottom sheet, steered by a single piece of state.
 */
import { useState } from 'react';
import { NotLoggedInScreen } from '~/components/account/LoginGuards/NotLoggedInScreen';
import { Screen } from '~/components/frame/Screen/Screen';
import { ContentSheet } from '~/components/kit/BottomSheet/ContentSheet';
import { useBottomSheet } from '~/components/kit/BottomSheetProvider/BottomSheetProvider';
import type { MenuOption } from '~/components/kit/DropdownButton/DropdownButton';
import { Container } from '~/components/kit/Container/Container';
import { WhenLoaded } from '~/components/kit/WhenLoaded/WhenLoaded';
import { AddShoppingList } from '~/components/lists/AddShoppingList/AddShoppingList';
import { ShoppingListShimmer } from '~/components/lists/ShoppingListsList/ShoppingListShimmer';
import { ShoppingListsList } from '~/components/lists/ShoppingListsList/ShoppingListsList';
import type { ListSummary } from '~/components/lists/types';
import { useListActions } from '~/components/lists/useListActions';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useNavigator } from '~/navigation/useNavigator';
import { useAddListToCart } from './useAddListToCart';
import { useShoppingLists } from './useShoppingLists';

const statusBar = { bgStatusBar: 'client.primary.backgroundColor' } as const;

/** The customer's shopping lists. */
export const ShoppingLists = () =>
  // unmounted at the logout, so that the next customer sees nothing of the last one's
  useConsumer().isLoggedIn ? <OwnLists /> : <NotLoggedInScreen {...statusBar} />;

function OwnLists() {
  // What is left in `state` (loading, refreshing, failed, refresh) is spread into WhenLoaded
  // below, so a new field in the hook's result reaches that component too.
  const { shoppingLists: lists, isClub, ...state } = useShoppingLists();
  const { create, rename, remove } = useListActions({ isClub });
  const addShoppingListToCart = useAddListToCart();
  const { showBottomSheetAction } = useBottomSheet();
  const { navigate } = useNavigator();
  /** The sheet for the name of a new list, or for renaming `list`. */
  const [form, setForm] = useState<{ isOpen: boolean; list?: ListSummary }>({ isOpen: false });
  // Keeps `list` while closing, so the title and the content don't switch from renaming to
  // creating as the sheet goes away. Opening for a new list replaces the whole state, which drops
  // the list renamed last.
  const closeForm = () => setForm((last) => ({ ...last, isOpen: false }));

  const open = ({ id, name }: ListSummary) =>
    navigate(isClub ? 'club_shopping_list_details' : 'shopping_list_details', { id, list_name: name });

  // Adding to the cart is hidden for club lists, whose free text names no products, and for lists
  // without items. Renaming and deleting are offered for both kinds.
  const menuOf = (list: ListSummary): MenuOption[] => [
    {
      label: 'screen.shopping_lists.add_to_cart',
      onClick: () => void addShoppingListToCart(list.id),
      hideOption: isClub || list.items.length === 0,
    },
    { label: 'screen.shopping_lists.rename', onClick: () => setForm({ isOpen: true, list }) },
    {
      label: 'screen.shopping_lists.delete',
      // Nothing is deleted by the menu itself: `remove` runs only as the action of the sheet that
      // asks for confirmation.
      onClick: () =>
        showBottomSheetAction({
          title: 'screen.shopping_lists.delete_shopping_list_title',
          buttonTitle: 'component.button.delete',
          backgroundButton: 'secondary',
          action: () => remove(list.id),
        }),
    },
  ];

  // The sheet stands beside WhenLoaded, not inside it, so a reload of the lists doesn't take away
  // a half-typed name.
  return (
    <Screen {...statusBar} noScroll noScrollContentPadding="t0" backgroundColor="white">
      <WhenLoaded
        {...state}
        onRefetch={state.onRefresh}
        placeholder={
          <Container px="t4">
            <ShoppingListShimmer />
          </Container>
        }
      >
        <ShoppingListsList
          lists={lists}
          onPress={open}
          menuOf={menuOf}
          onCreate={() => setForm({ isOpen: true })}
          onRefresh={state.onRefresh}
          isRefreshing={state.isRefreshing}
        />
      </WhenLoaded>
      <ContentSheet
        open={form.isOpen}
        onClose={closeForm}
        title={`screen.shopping_lists.${form.list ? 'edit' : 'create'}_shopping_list_title`}
      >
        <AddShoppingList
          list={form.list}
          lists={lists}
          onSave={(name) => (form.list ? rename(form.list.id, name) : create(name))}
          onSaved={closeForm}
        />
      </ContentSheet>
    </Screen>
  );
}
