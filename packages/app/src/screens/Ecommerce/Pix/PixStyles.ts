import { radius } from '~/theme/tokens';

/** The circle around the copy icon and around the steps' numbers. */
export const circle = {
  width: 32,
  height: 32,
  borderWidth: 1,
  borderRadius: radius.full,
  alignItems: 'center',
  justifyContent: 'center',
} as const;
