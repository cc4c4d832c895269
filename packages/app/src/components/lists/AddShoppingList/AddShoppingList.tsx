import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import { Button } from '~/components/kit/Button/Button';
import { SheetField } from '~/components/kit/FieldSheet/FieldSheet';
import { useIsShown } from '~/hooks/useIsShown';
import { isNameTaken, ShoppingListNameSchema } from '~/rules/shoppingLists';

interface AddShoppingListProps {
  /** The one to rename; without it the name is for a new list. */
  list?: { id: string; name: string };
  /** Lists whose names can't be used again. */
  lists?: readonly { id: string; name: string }[];
  /** Tells the customer how it went. After a failure the name stays, to be saved again. */
  onSave: (name: string) => Promise<unknown>;
  /** Not for a form that the customer has left meanwhile. */
  onSaved: () => void;
}

/** Asks in a sheet what a list shall be called. */
export function AddShoppingList({ list, lists = [], onSave, onSaved }: AddShoppingListProps) {
  const { control, handleSubmit, setError, formState } = useForm({
    resolver: valibotResolver(ShoppingListNameSchema),
    mode: 'all',
    defaultValues: { name: list?.name ?? '' },
  });
  const { isValid, isSubmitting } = formState;
  const isShown = useIsShown();

  const save = handleSubmit(async ({ name }) => {
    if (isSubmitting) return;
    if (isNameTaken(name, lists, list?.id)) {
      setError('name', { message: 'screen.shopping_lists.validation.repeated_name' });
      return;
    }
    try {
      await onSave(name);
      if (isShown()) onSaved();
    } catch (error) {
      console.warn('The list could not be saved', error);
    }
  });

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
        disabled={!isValid}
        loading={isSubmitting}
        onPress={() => void save()}
      >
        component.button.save
      </Button>
    </>
  );
}
