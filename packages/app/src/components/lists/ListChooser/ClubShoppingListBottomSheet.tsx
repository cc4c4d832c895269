import { errorMessage } from '~/client/errorMessage';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useClubShoppingListsQuery } from '~/graphql/lists/clubShoppingLists';
import { clubLists, writeOnClubLists } from '../clubLists';
import { ListChooserSheet } from './ListChooserSheet';

/** A list can be begun here as long as there are fewer. */
const mostLists = 10;

interface ClubShoppingListBottomSheetProps {
  productName: string;
  isOpen: boolean;
  onClose: () => void;
}

/** Writes a product's name on the customer's lists of the club. */
export function ClubShoppingListBottomSheet({ productName, ...sheet }: ClubShoppingListBottomSheetProps) {
  // asked for when the sheet opens: a page has many offers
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
      onTryAgain={() => void refetch().catch(() => {})} // the query tells its error
      most={mostLists}
      hint={{ text: 'screen.shopping_lists.validation.select_shopping_list', type: 'danger' }}
      onSave={(ids) => tellFailure(writeOnClubLists(ids, productName))}
      onCreate={(name) => tellFailure(clubLists.create(name, productName))}
    />
  );
}
