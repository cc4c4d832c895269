import type { FieldPath, FieldValues, UseFormReturn } from 'react-hook-form';
import { PasswordField, type PasswordFieldProps } from '~/components/kit/PasswordField/PasswordField';

type Field<Values extends FieldValues, Output> = Omit<
  PasswordFieldProps<Values, Output>,
  'control' | 'autoComplete'
>;

interface NewPasswordFieldsProps<Values extends FieldValues, Output> {
  form: UseFormReturn<Values, unknown, Output>;
  first: Field<Values, Output>;
  second: Field<Values, Output>;
  onSubmit: () => void;
}

/**
 * A new password, typed twice. With `criteriaMode: 'all'` the form reports that the two passwords differ even while
 * another field, such as the terms, isn't filled in.
 */
export function NewPasswordFields<Values extends FieldValues, Output>({
  form: { control, getValues, setFocus, trigger },
  first,
  second,
  onSubmit,
}: NewPasswordFieldsProps<Values, Output>) {
  const again: FieldPath<Values> = second.name;
  return (
    <>
      <PasswordField
        control={control}
        autoComplete="new-password"
        returnKeyType="next"
        submitBehavior="submit"
        onChangeText={() => getValues(again) && void trigger(again)}
        onSubmitEditing={() => setFocus(again)}
        {...first}
      />
      <PasswordField
        control={control}
        autoComplete="new-password"
        returnKeyType="done"
        onSubmitEditing={onSubmit}
        {...second}
      />
    </>
  );
}
