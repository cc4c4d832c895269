import { useId } from 'react';
import { useController, type FieldValues } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { errorOf, Field, type FormField } from '../Field/Field';
import { Spinner } from '../Spinner/Spinner';
import { codeLength, codeWidth, ConfirmationCodeField } from './ConfirmationCodeField';

/** The six digits that a customer was sent. */
export function ConfirmationCode<Values extends FieldValues, Output = Values>({
  control,
  name,
  loading = false,
  onFilled,
}: FormField<Values, Output> & {
  /** The code is being checked. */
  loading?: boolean;
  /** Runs when the last digit has been typed. */
  onFilled?: (code: string) => void;
}) {
  const { field, fieldState } = useController({ control, name });
  const id = useId();
  const error = errorOf(fieldState);
  return (
    <Field
      id={id}
      error={error}
      testID={name}
      ContainerProps={{ width: codeWidth, maxWidth: '100%', alignSelf: 'center' }}
      after={
        loading && (
          <View style={styles.busy}>
            <Spinner />
          </View>
        )
      }
    >
      <ConfirmationCodeField
        ref={field.ref}
        id={id}
        value={field.value ?? ''}
        onChange={(code) => {
          field.onChange(code);
          if (code.length === codeLength) onFilled?.(code);
        }}
        onBlur={field.onBlur}
        error={error}
      />
    </Field>
  );
}

// the spinner takes no room, so that nothing below the code moves
const styles = StyleSheet.create({ busy: { position: 'absolute', left: 0, right: 0 } });
