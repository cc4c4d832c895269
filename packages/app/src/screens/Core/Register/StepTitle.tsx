/*
 * Gives step titles one look; the caller's props override it.
 */
import { Text, type TextProps } from '~/components/kit/Text/Text';

export const StepTitle = (props: TextProps) => (
  <Text role="heading" fontSize="2xl" fontWeight="600" {...props} />
);
