import { valibotResolver } from '@hookform/resolvers/valibot';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { Button } from '~/components/kit/Button/Button';
import { SheetField } from '~/components/kit/FieldSheet/FieldSheet';
import { useIsShown } from '~/hooks/useIsShown';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { isNameTaken, ShoppingListNameSchema } from '~/rules/shoppingLists';

interface AddShoppingListProps {
  /** The list to rename. Without it, the form creates a new list. */
  list?: { id: string; name: string };
  /** The name must differ from the names of these lists. */
  lists?: readonly { id: string; name: string }[];
  /** Saves the name and tells the customer the result. If it throws, the form stays open for another try. */
  onSave: (name: string) => Promise<unknown>;
  /** Runs after the name was saved, unless the customer has left the form meanwhile. */
  onSaved: () => void;
}

/** The form for a list's name, to be shown in a sheet. */
export function AddShoppingList({ list, lists = [], onSave, onSaved }: AddShoppingListProps) {
  const { control, handleSubmit, setError, formState } = useForm({
    resolver: valibotResolver(ShoppingListNameSchema),
    mode: 'all',
    defaultValues: { name: list?.name ?? '' },
  });
  const isShown = useIsShown();
  /** After a lost answer, this name may be taken by the very list that the customer is trying to save. */
  const [failedName, setFailedName] = useState<string>();

  const [save, isSaving] = useOneAtATime(
    handleSubmit(async ({ name }) => {
      if (name !== failedName && isNameTaken(name, lists, list?.id)) {
        setError('name', { message: 'screen.shopping_lists.validation.repeated_name' });
        return;
      }
      try {
        await onSave(name);
        if (isShown()) onSaved();
      } catch (error) {
        console.warn('The list could not be saved', error);
        setFailedName(name);
      }
    }),
  );

  return (
    <>
      <SheetField
        control={control}
        name="name"
        label="screen.shopping_lists.list_name"
        canClear
        testID="inputShoppingListName"
        onSubmitEditing={() => void save()}
      />
      <Button
        testID="saveShoppingListName"
        disabled={!formState.isValid}
        loading={isSaving}
        onPress={() => void save()}
      >
        component.button.save
      </Button>
    </>
  );
}
