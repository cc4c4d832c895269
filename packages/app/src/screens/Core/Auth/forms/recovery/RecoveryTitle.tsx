/*
 * Gives the recovery forms a common heading; the caller's props are spread last and so override
 * the defaults.
 */
import { Text, type TextProps } from '~/components/kit/Text/Text';

export const RecoveryTitle = (props: TextProps) => (
  <Text role="heading" fontSize="lg" fontWeight="600" textAlign="center" mt="t1" mx="t3" {...props} />
);
