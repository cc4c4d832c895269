import { useEffect, useRef, type ReactNode, type RefObject } from 'react';
import type { FieldValues } from 'react-hook-form';
import type { TextInput } from 'react-native';
import { ContentSheet } from '../BottomSheet/ContentSheet';
import { Input, type InputProps } from '../Input/Input';

type SheetFieldProps<Values extends FieldValues> = Omit<InputProps<Values>, 'ref' | 'bottomSheet'> & {
  ref?: RefObject<TextInput | null>;
  focusOnEnter?: boolean;
};

type FieldSheetProps<Values extends FieldValues> = SheetFieldProps<Values> & {
  isOpen: boolean;
  onClose: () => void;
  title: string;
  /** Shown above the field. */
  before?: ReactNode;
  /** Shown below the field, usually the button that uses the text. */
  children: ReactNode;
};

/** A sheet that asks for one text. All other props go to the text field. */
export const FieldSheet = <Values extends FieldValues>({
  isOpen,
  onClose,
  title,
  before,
  children,
  ...field
}: FieldSheetProps<Values>) => (
  <ContentSheet open={isOpen} onClose={onClose} title={title}>
    {before}
    <SheetField {...field} />
    {children}
  </ContentSheet>
);

/** The keyboard waits until the sheet has opened; otherwise both move at once and the sheet jumps. */
const focusDelay = 200;

/** A text field that takes the focus when its sheet opens. */
export function SheetField<Values extends FieldValues>({
  ref,
  focusOnEnter = true,
  ...props
}: SheetFieldProps<Values>) {
  const own = useRef<TextInput>(null);
  const input = ref ?? own;
  useEffect(() => {
    if (!focusOnEnter) return;
    const timer = setTimeout(() => input.current?.focus(), focusDelay);
    return () => clearTimeout(timer);
  }, [focusOnEnter, input]);
  return <Input returnKeyType="done" {...props} ref={input} bottomSheet />;
}
