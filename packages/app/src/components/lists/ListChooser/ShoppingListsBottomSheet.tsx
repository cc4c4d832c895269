import { client } from '~/client/client';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useShoppingListsQuery } from '~/graphql/lists/shoppingLists';
import { SYNC_ITEM_TO_SHOPPING_LISTS_MUTATION } from '~/graphql/lists/syncItemToShoppingLists';
import { translate } from '~/i18n/translate';
import { listsWith, placementsOf } from '~/rules/shoppingLists';
import { shopLists } from '../shopLists';
import { useListKeeping } from '../useListKeeping';
import { ListChooserSheet } from './ListChooserSheet';

const ignore = () => {}; // whoever shows the lists tells it

interface ShoppingListsBottomSheetProps {
  /** What the products are called in every store. */
  modelIds: readonly string[];
  isOpen: boolean;
  onClose: () => void;
}

/** Puts products of the shop on the customer's lists. */
export function ShoppingListsBottomSheet({ modelIds, ...sheet }: ShoppingListsBottomSheetProps) {
  const { data, loading, error, refetch } = useShoppingListsQuery({ skip: !sheet.isOpen });
  const lists = (!loading && data?.shoppingLists) || undefined;
  const ticked = listsWith(lists ?? [], modelIds);
  const { create } = useListKeeping({ isClub: false });
  const { showSnackbar } = useSnackBar();

  async function place(chosen: readonly string[]) {
    try {
      const placements = placementsOf(await shopLists.fetch(), modelIds, { before: ticked, chosen });
      // a list holds what a product is called in every store, and some have no such name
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
    await shopLists.fetch().catch(ignore);
  }

  return (
    <ListChooserSheet
      {...sheet}
      lists={lists}
      hasFailed={!loading && Boolean(error)}
      onTryAgain={() => void refetch().catch(ignore)}
      ticked={ticked}
      taken={lists}
      hint={{ text: 'screen.shopping_lists.select_list', type: 'warning' }}
      // the sheet doesn't wait for the answer
      onSave={async (ids) => void place(ids)}
      onCreate={async (name, ids) => void place([...ids, await create(name)])}
    />
  );
}
