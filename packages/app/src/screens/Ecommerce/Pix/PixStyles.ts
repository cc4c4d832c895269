import { radius } from '~/theme/tokens';

/** Around the copy icon and the numbers of the steps. */
export const circle = {
  width: 32,
  height: 32,
  borderWidth: 1,
  borderRadius: radius.full,
  alignItems: 'center',
  justifyContent: 'center',
} as const;
