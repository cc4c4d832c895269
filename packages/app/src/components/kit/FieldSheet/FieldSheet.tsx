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
  /** Above the field. */
  before?: ReactNode;
  /** Below the field: what is done with the text. */
  children: ReactNode;
};

/** A sheet that asks for one text. Its other props are those of the field. */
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

/** Time for the sheet to stand, so that the keyboard doesn't rise into its way. */
const focusDelay = 200;

/** The field of a sheet that has just opened: the customer can type at once. */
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
