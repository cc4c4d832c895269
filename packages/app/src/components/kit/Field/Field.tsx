import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ControllerFieldState, FieldPath, FieldValues, UseControllerProps } from 'react-hook-form';
import { space } from '~/theme/tokens';
import { Container, type ContainerProps } from '../Container/Container';
import { Text, textOf, type TextProps } from '../Text/Text';
import { LabelFor } from './LabelFor';

/** What binds a control to one field of a form. */
export type FormField<Values extends FieldValues, Output = Values> = Required<
  Pick<UseControllerProps<Values, FieldPath<Values>, Output>, 'control' | 'name'>
>;

/** The schema's message for an invalid field: a key or a text. It can be empty. */
export const errorOf = ({ error }: ControllerFieldState) => error && (error.message ?? '');

type FieldProps = {
  /** The id of the control inside. */
  id: string;
  /** A text, not a key. */
  label?: string;
  LabelProps?: Partial<TextProps>;
  disabled?: boolean;
  error?: string;
  /** The test id of the control; those of the label and the error begin with it. */
  testID?: string;
  children: ReactNode;
  /** Stands in the line below the control, beside the error. */
  after?: ReactNode;
  ContainerProps?: ContainerProps;
  ErrorContainerProps?: ContainerProps;
};

const errorIdOf = (id: string) => `${id}-error`;

/** The frame of every control of a form: the label above it and the line for its error below. */
export const Field = ({
  id,
  label,
  LabelProps,
  disabled,
  error,
  testID,
  children,
  after,
  ContainerProps,
  ErrorContainerProps,
}: FieldProps) => (
  <Container mb="t5" {...ContainerProps}>
    {label === undefined ? null : (
      <LabelFor control={id}>
        <Text
          raw
          fontWeight="600"
          mb="t1"
          color={disabled ? 'gray.500' : 'gray.800'}
          testID={testID && `${testID}Label`}
          {...LabelProps}
        >
          {label}
        </Text>
      </LabelFor>
    )}
    {children}
    <View style={styles.below}>
      {/* rendered even without an error: screen readers announce only changes inside a live region that they know */}
      <Container flexShrink={1} aria-live="polite" {...ErrorContainerProps}>
        {error === undefined ? null : (
          <Text id={errorIdOf(id)} fontWeight="500" color="danger.color" testID={testID && `${testID}Error`}>
            {error}
          </Text>
        )}
      </Container>
      {after}
    </View>
  </Container>
);

/** The props that tell screen readers a control's name and error: browsers read `aria-describedby`, phones the hint. */
export const spokenField = ({ id, name, error }: { id: string; name: string; error?: string }) => ({
  id,
  'aria-label': name,
  'aria-invalid': error ? true : undefined,
  'aria-describedby': error ? errorIdOf(id) : undefined,
  accessibilityHint: error && textOf(error),
});

const styles = StyleSheet.create({
  below: { flexDirection: 'row', justifyContent: 'space-between', marginTop: space.t1 },
});
