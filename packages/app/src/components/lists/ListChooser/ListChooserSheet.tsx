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
  /** Undefined while they load. */
  lists?: readonly ListSummary[];
  hasFailed: boolean;
  onTryAgain: () => void;
  /** The ids of the lists that are ticked when the sheet opens. */
  ticked?: readonly string[];
  /** With this many lists, the sheet doesn't offer to create another one. */
  maxLists?: number;
  /** The name of a new list must differ from the names of these. */
  taken?: readonly ListSummary[];
  /** Shown when the customer saves without ticking a list. */
  hint: { text: string; type: SnackBarType };
  /** Saves the ticked lists, and tells the customer about a failure. If it throws, the sheet stays open. */
  onSave: (ids: readonly string[]) => Promise<unknown>;
  /** Does the same with a new list and the ticked ones. */
  onCreate: (name: string, ids: readonly string[]) => Promise<unknown>;
}

interface ListChooserSheetProps extends ChooserProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Lets a customer choose the lists to put something on, or create a new list for it. */
export function ListChooserSheet({ isOpen, onClose, ...props }: ListChooserSheetProps) {
  const { lists } = props;
  const [wantsNewList, setWantsNewList] = useState(false);
  const isNew = wantsNewList || lists?.length === 0;
  return (
    <ContentSheet
      open={isOpen}
      onClose={() => {
        setWantsNewList(false);
        onClose();
      }}
      title={`screen.shopping_lists.${isNew ? 'create_shopping_list_title' : 'title'}`}
    >
      <Chooser {...props} isNew={isNew} onNewList={() => setWantsNewList(true)} onClose={onClose} />
    </ContentSheet>
  );
}

interface OpenChooserProps extends ChooserProps {
  isNew: boolean;
  onNewList: () => void;
  onClose: () => void;
}

/** Mounted anew each time the sheet opens, so that no earlier choice is left. */
function Chooser({ lists, ticked = [], maxLists = Infinity, isNew, onClose, ...props }: OpenChooserProps) {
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
        onCreate={lists.length < maxLists ? props.onNewList : undefined}
      />
      <Button mt="t4" testID="saveShoppingLists" loading={isSaving} onPress={() => void save()}>
        component.button.save
      </Button>
    </>
  );
}
