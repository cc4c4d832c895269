/*
 * Ties the code field to a react-hook-form control. The form holds the digits: useController hands
 * the value and its handlers down, and the surrounding Field receives the error and the same id as
 * the input.
 */
import { useId } from 'react';
import { useController, type FieldValues } from 'react-hook-form';
import { errorOf, Field, type FormField } from '../Field/Field';
import { codeWidth, ConfirmationCodeField } from './ConfirmationCodeField';

/** The six digits that a customer was sent. */
export function ConfirmationCode<Values extends FieldValues, Output = Values>({
  control,
  name,
}: FormField<Values, Output>) {
  // A value that is not set yet reaches the field as an empty string, so it is controlled from the
  // first render.
  const { field, fieldState } = useController({ control, name });
  const id = useId();
  const error = errorOf(fieldState);
  return (
    <Field id={id} error={error} testID={name} ContainerProps={{ width: codeWidth, alignSelf: 'center' }}>
      <ConfirmationCodeField
        ref={field.ref}
        id={id}
        value={field.value ?? ''}
        onChange={field.onChange}
        onBlur={field.onBlur}
        error={error}
      />
    </Field>
  );
}
