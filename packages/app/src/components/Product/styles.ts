/*
 * Builds the styles of a product card from the theme's font sizes, so the room kept for text grows
 * with the letters. The expiry, the stepper and the marks are positioned absolutely and take no
 * room from the rest.
 */
import { makeStyles } from '../../theme/ThemeContext';
import { radius, shadows, space } from '../../theme/tokens';

/**
 * Line height as a multiple of the font size. At a size of 16 a line is 20 high, and the name
 * keeps 2 x 20 = 40 even when it is short.
 */
const nameLine = 1.25;

/** The name's two lines and the offer's one keep their room when they are empty: prices stand on one line. */
export const useCardStyles = makeStyles(({ fontSizes }) => ({
  card: {
    ...shadows.card,
    flexGrow: 1,
    width: '100%',
    minWidth: 115,
    maxWidth: 230,
    alignSelf: 'center',
    padding: space.t2,
    borderRadius: radius.control,
    backgroundColor: '#fff',
  },
  picture: { height: 120, alignItems: 'center' },
  expiry: { position: 'absolute', left: 0, bottom: 10 },
  stepper: { position: 'absolute', left: 0, right: 0, bottom: 10 },
  name: {
    fontSize: fontSizes.md,
    lineHeight: fontSizes.md * nameLine,
    minHeight: 2 * fontSizes.md * nameLine,
    marginBottom: space['t3/2'],
    textAlign: 'center',
  },
  offers: { minHeight: fontSizes.xs + 4, marginTop: space['t1/2'] },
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
