/*
 * Derives the stepper's styles from the theme's colours and the shared radii.
 */
import { makeStyles } from '../../theme/ThemeContext';
import { radius } from '../../theme/tokens';

/**
 * `closed` and `open` are alternatives that complete `pill`. `off` is laid over `round` and adds
 * only a background.
 */
export const useStepperStyles = makeStyles(({ colors }) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    justifyContent: 'flex-end',
    padding: 2,
    backgroundColor: colors.client.secondary.backgroundColor,
  },
  closed: { borderRadius: radius.full },
  open: { width: '100%', borderRadius: radius.control },
  still: {},
  amount: { flex: 1, alignItems: 'center' },
  round: { alignItems: 'center', justifyContent: 'center', borderRadius: radius.full },
  off: { backgroundColor: colors.gray[100] },
}));
