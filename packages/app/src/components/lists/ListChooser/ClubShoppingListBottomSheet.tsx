import { errorMessage } from '~/client/errorMessage';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useClubShoppingListsQuery } from '~/graphql/lists/clubShoppingLists';
import { clubLists, writeOnClubLists } from '../clubLists';
import { ListChooserSheet } from './ListChooserSheet';

/** Customers with this many lists can't create another one in this sheet. */
const maxLists = 10;

interface ClubShoppingListBottomSheetProps {
  productName: string;
  isOpen: boolean;
  onClose: () => void;
}

/** Adds a product's name to the customer's club lists. */
export function ClubShoppingListBottomSheet({ productName, ...sheet }: ClubShoppingListBottomSheetProps) {
  // fetched only when the sheet opens, because every offer of a page has its own sheet
  const { data, loading, error, refetch } = useClubShoppingListsQuery({ skip: !sheet.isOpen });
  const { showSnackbar } = useSnackBar();

  async function tellFailure(change: Promise<unknown>) {
    try {
      await change;
    } catch (reason) {
      showSnackbar(errorMessage(reason), 'danger');
      throw reason;
    }
  }

  return (
    <ListChooserSheet
      {...sheet}
      lists={(!loading && data?.clubShoppingLists) || undefined}
      hasFailed={!loading && Boolean(error)}
      onTryAgain={() => void refetch().catch(() => {})} // `error` has the failure
      maxLists={maxLists}
      hint={{ text: 'screen.shopping_lists.validation.select_shopping_list', type: 'danger' }}
      onSave={(ids) => tellFailure(writeOnClubLists(ids, productName))}
      onCreate={(name) => tellFailure(clubLists.create(name, productName))}
    />
  );
}
