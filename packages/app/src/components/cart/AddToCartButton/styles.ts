import { makeStyles } from '~/theme/ThemeContext';
import { duration, radius } from '~/theme/tokens';

/** Stands around the round buttons, but in the wide form, whose buttons fill its height. */
export const edge = 2;

export const opening = { transitionProperty: 'width', transitionDuration: `${duration.open}ms` } as const;
export const atOnce = { transitionDuration: '0ms' } as const;

export const useStepperStyles = makeStyles(({ colors }) => ({
  /** What doesn't fit while it opens stands out on the left: plus stays under the finger. */
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    alignSelf: 'flex-end',
    borderRadius: radius.control,
    backgroundColor: colors.client.secondary.backgroundColor,
  },
  /** Above the quantity, into which its touch area reaches. */
  round: { zIndex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: radius.full },
  minus: { position: 'absolute' },
  shield: { top: 0, bottom: 0, left: 0 },
  amount: { flex: 1, minWidth: 0, justifyContent: 'center', cursor: 'auto' },
  off: { backgroundColor: colors.gray[100] },
}));
