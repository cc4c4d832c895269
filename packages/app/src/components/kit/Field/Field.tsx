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

/** What the schema says is wrong with a field: a key or a text, perhaps an empty one. */
export const errorOf = ({ error }: ControllerFieldState) => error && (error.message ?? '');

type FieldProps = {
  /** That of the control inside. */
  id: string;
  /** A finished text. */
  label?: string;
  LabelProps?: Partial<TextProps>;
  disabled?: boolean;
  error?: string;
  /** The control's; the label and the error have theirs from it. */
  testID?: string;
  children: ReactNode;
  /** Shares the line below the control with the error. */
  after?: ReactNode;
  ContainerProps?: ContainerProps;
  ErrorContainerProps?: ContainerProps;
};

const errorIdOf = (id: string) => `${id}-error`;

/** The frame of every control of a form: its label, the control, and a line for what is wrong. */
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
      {/* stands there from the start: a screen reader only notices changes in what it knows */}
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

/** What a screen reader learns about a control. Browsers point to the error, phones read it as a hint. */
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
