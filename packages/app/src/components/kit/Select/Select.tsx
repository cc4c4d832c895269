/*
 * Binds a list of labelled values to one field of a react-hook-form form. The list inside works
 * with positions only: the form's value becomes the index of its item on the way in, and the
 * chosen index becomes a value again on the way out. The state of the same field supplies the
 * error for both the frame and the list.
 */
import { useId } from 'react';
import { useController, type FieldValues } from 'react-hook-form';
import type { ContainerProps } from '../Container/Container';
import { errorOf, Field, type FormField } from '../Field/Field';
import { textOf } from '../Text/Text';
import { Choice } from './Choice';

type SelectProps<Values extends FieldValues, Output = Values> = FormField<Values, Output> & {
  label?: string;
  /**
   * Values should differ: the first item that equals the form's value is shown as chosen. The
   * comparison is strict, so a form value of '1' doesn't match an item with 1.
   */
  items: readonly { label: string; value: string | number }[];
  disabled?: boolean;
  /** Runs once the form has the new value: an empty text if the customer cleared the choice. */
  onChange?: (value: string | number) => void;
  inputAccessibilityLabel?: string;
  inputTestID?: string;
  ContainerProps?: ContainerProps;
};

/** A drop-down list: in browsers their own, on phones the app's sheet. */
export function Select<Values extends FieldValues, Output = Values>({
  name,
  control,
  label = '',
  items,
  disabled = false,
  onChange,
  inputAccessibilityLabel,
  inputTestID,
  ContainerProps,
}: SelectProps<Values, Output>) {
  const { field, fieldState } = useController({ control, name });
  const id = useId();
  const error = errorOf(fieldState);
  return (
    <Field
      id={id}
      label={textOf(label)}
      disabled={disabled}
      error={error}
      testID={inputTestID}
      ContainerProps={{ ...ContainerProps, mb: 't5' }}
    >
      <Choice
        ref={field.ref}
        id={id}
        name={textOf(inputAccessibilityLabel ?? (label || name))}
        title={label}
        options={items.map((item) => item.label)}
        chosen={items.findIndex((item) => item.value === field.value)}
        error={error}
        disabled={disabled}
        testID={inputTestID}
        onChoose={(index) => {
          // An index without an item, such as -1, gives an empty text; a value of 0 is kept,
          // because only null and undefined are replaced.
          const value = items[index]?.value ?? '';
          field.onChange(value);
          onChange?.(value);
        }}
        onBlur={field.onBlur}
      />
    </Field>
  );
}
