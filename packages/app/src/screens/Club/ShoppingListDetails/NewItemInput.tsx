import { useEffect, type RefObject } from 'react';
import { useForm } from 'react-hook-form';
import type { TextInput } from 'react-native';
import { Input } from '~/components/kit/Input/Input';
import { translate } from '~/i18n/translate';

interface NewItemInputProps {
  ref: RefObject<TextInput | null>;
  onAdd: (name: string) => void;
  /** Runs when the field loses the focus. */
  onLeave: () => void;
}

/** The field for new items, which are written in capitals. It stays for the next item. */
export function NewItemInput({ ref, onAdd, onLeave }: NewItemInputProps) {
  const { control, getValues, reset } = useForm({ defaultValues: { name: '' } });
  useEffect(() => ref.current?.focus(), [ref]);

  function add() {
    const { name } = getValues();
    if (!name.trim()) return;
    reset();
    onAdd(name.toUpperCase());
  }
  return (
    <Input
      ref={ref}
      control={control}
      name="name"
      placeholder={translate('screen.club_shopping_list_details.new_item_placeholder')}
      autoCapitalize="characters"
      isUppercase
      returnKeyType="done"
      // keeps the focus for the next item
      blurOnSubmit={false}
      onSubmitEditing={add}
      onBlur={() => {
        add();
        onLeave();
      }}
      ContainerProps={{ mt: 't4' }}
      testID="newItem"
    />
  );
}
