import { useId, useImperativeHandle, useRef, type Ref } from 'react';
import type { View } from 'react-native';
import { useController, type FieldValues } from 'react-hook-form';
import { platformSwitch } from '~/platform/platformSwitch';
import { AwesomeIcon } from '../AwesomeIcon/AwesomeIcon';
import { Container, type ContainerProps } from '../Container/Container';
import { errorOf, Field, type FormField } from '../Field/Field';
import { textOf } from '../Text/Text';
import { OptionField } from './OptionField';
import { useOptionSheet } from './useOptionSheet';

type PickerProps<Values extends FieldValues, Output = Values> = FormField<Values, Output> & {
  ref?: Ref<{ focus: () => void }>;
  label?: string;
  modalTitle?: string;
  options: readonly string[];
  /** Runs after a choice, to move on to the next field. */
  onSubmitEditing?: () => void;
  showError?: boolean;
  ContainerProps?: ContainerProps;
  accessibilityLabel?: string;
  testID?: string;
};

/** A field whose value is one of a few texts, chosen in the app's sheet. */
export function Picker<Values extends FieldValues, Output = Values>({
  ref,
  name,
  control,
  label,
  modalTitle,
  options,
  onSubmitEditing,
  showError = true,
  ContainerProps,
  accessibilityLabel,
  testID = name,
}: PickerProps<Values, Output>) {
  const { field, fieldState } = useController({ control, name });
  const openSheet = useOptionSheet();
  const id = useId();

  const open = () =>
    openSheet({
      title: modalTitle,
      options,
      chosen: options.indexOf(field.value),
      onChoose: (index) => {
        field.onChange(options[index]);
        field.onBlur();
        if (onSubmitEditing) setTimeout(onSubmitEditing); // after the closing sheet has given the focus back
      },
    });

  const button = useRef<View>(null);
  useImperativeHandle(field.ref, () => button.current);
  // The field before focuses this one when the keyboard's "next" key is pressed. A phone then opens the list at once.
  useImperativeHandle(ref, () => ({
    focus: () => platformSwitch({ mobile: open, web: () => button.current?.focus() })?.(),
  }));

  const error = errorOf(fieldState);
  return (
    <Field
      id={id}
      label={textOf(label ?? '')}
      LabelProps={{ fontSize: 'md' }}
      error={showError ? error : undefined}
      testID={testID}
      ContainerProps={ContainerProps}
    >
      <OptionField
        ref={button}
        id={id}
        name={textOf(accessibilityLabel ?? label ?? name)}
        value={field.value}
        error={error}
        testID={testID}
        onOpen={open}
      >
        <Container
          width={40}
          height={40}
          alignItems="center"
          justifyContent="center"
          borderLeftWidth={1}
          borderLeftColor="gray.200"
        >
          <AwesomeIcon icon="caret-down" size="2xl" color="client.secondary.backgroundColor" />
        </Container>
      </OptionField>
    </Field>
  );
}
