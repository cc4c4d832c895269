import { client } from '~/client/client';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useShoppingListsQuery } from '~/graphql/lists/shoppingLists';
import { SYNC_ITEM_TO_SHOPPING_LISTS_MUTATION } from '~/graphql/lists/syncItemToShoppingLists';
import { translate } from '~/i18n/translate';
import { listsWith, placementsOf } from '~/rules/shoppingLists';
import { shopLists } from '../shopLists';
import { useListActions } from '../useListActions';
import { ListChooserSheet } from './ListChooserSheet';

interface ShoppingListsBottomSheetProps {
  /** Ids that the products have in every store. */
  modelIds: readonly string[];
  isOpen: boolean;
  onClose: () => void;
}

/** Puts products of the shop on the customer's lists. */
export function ShoppingListsBottomSheet({ modelIds, ...sheet }: ShoppingListsBottomSheetProps) {
  const { data, loading, error, refetch } = useShoppingListsQuery({ skip: !sheet.isOpen });
  const lists = (!loading && data?.shoppingLists) || undefined;
  const ticked = listsWith(lists ?? [], modelIds);
  const { create } = useListActions({ isClub: false });
  const { showSnackbar } = useSnackBar();

  async function putOnLists(chosen: readonly string[]) {
    try {
      const placements = placementsOf(await shopLists.fetch(), modelIds, { before: ticked, chosen });
      // a product without a model id can't be on a list
      if (placements.length === 0) throw new Error('There is nothing to put on a list');
      for (const placement of placements) {
        const { data: answer } = await client.mutate({
          mutation: SYNC_ITEM_TO_SHOPPING_LISTS_MUTATION,
          variables: { modelId: '', ...placement },
        });
        if (!answer?.syncItemToShoppingLists?.success) throw new Error('The lists were not saved');
      }
      showSnackbar(translate('screen.shopping_lists.validation.success_to_add'), 'success');
    } catch {
      showSnackbar(translate('errors.unexpected'), 'warning');
    }
    await shopLists.fetch().catch(() => {}); // the screens keep the lists that they have
  }

  return (
    <ListChooserSheet
      {...sheet}
      lists={lists}
      hasFailed={!loading && Boolean(error)}
      onTryAgain={() => void refetch().catch(() => {})} // `error` has the failure
      ticked={ticked}
      taken={lists}
      hint={{ text: 'screen.shopping_lists.select_list', type: 'warning' }}
      // the sheet closes without waiting for the answer
      onSave={async (ids) => void putOnLists(ids)}
      onCreate={async (name, ids) => void putOnLists([...ids, await create(name)])}
    />
  );
}
