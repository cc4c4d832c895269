import { pageValue } from '~/theme/pageValue';
import { makeStyles } from '~/theme/ThemeContext';
import { radius, shadows, space, typeSize } from '~/theme/tokens';

const nameLine = 1.25;
const gap = space['t1/2'];

/**
 * Every card reserves two lines for the name, one for the price and one for an offer, so that the prices in a row of
 * cards are at the same height.
 */
export const useCardStyles = makeStyles(({ fontSizes }) => ({
  card: {
    ...shadows.card,
    flexGrow: 1,
    width: '100%',
    minWidth: 115,
    maxWidth: pageValue('--card-width', 230),
    alignSelf: 'center',
    padding: space.t2,
    borderRadius: radius.control,
    backgroundColor: '#fff',
  },
  picture: { height: 120, alignItems: 'center' },
  /** `right` keeps large text from running under the stepper's plus button. */
  expiry: { position: 'absolute', left: 0, right: 32, bottom: 10, alignItems: 'flex-start' },
  stepper: { position: 'absolute', left: 0, right: 0, bottom: 10 },
  name: {
    fontSize: fontSizes.md,
    lineHeight: fontSizes.md * nameLine,
    minHeight: 2 * fontSizes.md * nameLine,
    marginBottom: space['t3/2'],
    textAlign: 'center',
  },
  sums: { minHeight: typeSize(fontSizes.lg).lineHeight + gap + typeSize(fontSizes.xs).lineHeight, gap },
  marks: {
    position: 'absolute',
    top: 12,
    left: space.t2,
    right: space.t2,
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: space.t1,
  },
  tags: { flexShrink: 1, alignItems: 'flex-start', gap: space.t1 },
}));
