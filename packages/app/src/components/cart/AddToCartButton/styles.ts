import { makeStyles } from '~/theme/ThemeContext';
import { duration, radius } from '~/theme/tokens';

/** The padding around the round buttons. The wide form has none. */
export const edge = 2;

export const opening = { transitionProperty: 'width', transitionDuration: `${duration.open}ms` } as const;
export const atOnce = { transitionDuration: '0ms' } as const;

export const useStepperStyles = makeStyles(({ colors }) => ({
  /** `flex-end` keeps the plus button under the finger while the pill widens. */
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    alignSelf: 'flex-end',
    borderRadius: radius.control,
    backgroundColor: colors.client.secondary.backgroundColor,
  },
  /** Above the quantity, because the button's touch area reaches over it. */
  round: { zIndex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: radius.full },
  minus: { position: 'absolute' },
  amount: { flex: 1, minWidth: 0, justifyContent: 'center', cursor: 'auto' },
  off: { backgroundColor: colors.gray[100] },
}));
