import { useState } from 'react';
import { ContentSheet } from '~/components/kit/BottomSheet/ContentSheet';
import { Button } from '~/components/kit/Button/Button';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import type { SnackBarType } from '~/components/kit/SnackBar/useSnackBarTheme';
import { useIsShown } from '~/hooks/useIsShown';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { translate } from '~/i18n/translate';
import { AddShoppingList } from '../AddShoppingList/AddShoppingList';
import { ListChoice } from '../ShoppingListsList/ListChoice';
import { ShoppingListShimmer } from '../ShoppingListsList/ShoppingListShimmer';
import type { ListSummary } from '../types';

interface ChooserProps {
  /** Missing until they have come. */
  lists?: readonly ListSummary[];
  hasFailed: boolean;
  onTryAgain: () => void;
  /** The ids of those that are ticked at first. */
  ticked?: readonly string[];
  /** Where there are as many, no further one can be begun here. */
  most?: number;
  /** Names that a new list can't have. */
  taken?: readonly ListSummary[];
  /** What a customer is told who has ticked none. */
  hint: { text: string; type: SnackBarType };
  /** The sheet closes when it settles, and stays after a failure, which it tells the customer. */
  onSave: (ids: readonly string[]) => Promise<unknown>;
  /** The same for a new list, with those ticked beside it. */
  onCreate: (name: string, ids: readonly string[]) => Promise<unknown>;
}

interface ListChooserSheetProps extends ChooserProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Lets a customer pick the lists that something is put on, or begin a new one with it. */
export function ListChooserSheet({ isOpen, onClose, ...props }: ListChooserSheetProps) {
  const { lists } = props;
  const [isAskedForNew, setAskedForNew] = useState(false);
  const isNew = isAskedForNew || lists?.length === 0;
  return (
    <ContentSheet
      open={isOpen}
      onClose={() => {
        setAskedForNew(false);
        onClose();
      }}
      title={`screen.shopping_lists.${isNew ? 'create_shopping_list_title' : 'title'}`}
    >
      <Chooser {...props} isNew={isNew} onAskForNew={() => setAskedForNew(true)} onClose={onClose} />
    </ContentSheet>
  );
}

interface OpenChooserProps extends ChooserProps {
  isNew: boolean;
  onAskForNew: () => void;
  onClose: () => void;
}

/** Mounted whenever the sheet opens. */
function Chooser({ lists, ticked = [], most = Infinity, isNew, onClose, ...props }: OpenChooserProps) {
  const [chosen, setChosen] = useState<readonly string[]>();
  const { showSnackbar } = useSnackBar();
  const isShown = useIsShown();
  const ids = chosen ?? ticked;

  const [save, isSaving] = useOneAtATime(async () => {
    if (ids.length === 0) return showSnackbar(translate(props.hint.text), props.hint.type);
    try {
      await props.onSave(ids);
      if (isShown()) onClose();
    } catch (error) {
      console.warn('The lists could not be saved', error);
    }
  });

  if (props.hasFailed) return <TryAgain onPress={props.onTryAgain} />;
  if (!lists) return <ShoppingListShimmer />;
  if (isNew) {
    return (
      <AddShoppingList lists={props.taken} onSave={(name) => props.onCreate(name, ids)} onSaved={onClose} />
    );
  }
  return (
    <>
      <ListChoice
        lists={lists}
        checkedLists={ids}
        onChangeCheckedsLists={setChosen}
        onCreate={lists.length < most ? props.onAskForNew : undefined}
      />
      <Button mt="t4" testID="saveShoppingLists" loading={isSaving} onPress={() => void save()}>
        component.button.save
      </Button>
    </>
  );
}
