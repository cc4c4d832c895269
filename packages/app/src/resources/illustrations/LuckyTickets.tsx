/*
 * Draws three tickets on a pale ellipse, the outer two turned by 24 degrees to either side and the
 * middle one last, so that it lies on top. The dashed line, the text strokes and the clover use
 * the picture's coordinates, so they must be moved along with the middle ticket.
 */
import { G, Path } from '~/platform/svg';
import { outlines } from '../icons/outlines';
import { drawIllustration } from './drawIllustration';
import { Outlined } from './shapes';

/**
 * Reaches from -40 to 40 and from -50 to 50, so a rotation turns it about its middle. The side
 * notches are centred at y -11; on the middle ticket, moved down by 76, that is 65, the height of
 * the dashed line.
 */
const ticket =
  'M-34-50h68a6 6 0 0 1 6 6v26a7 7 0 0 0 0 14v48a6 6 0 0 1-6 6h-68a6 6 0 0 1-6-6v-48a7 7 0 0 0 0-14v-26a6 6 0 0 1 6-6Z';

/** A fan of raffle tickets. */
export const LuckyTickets = drawIllustration(230, 150, ({ pale, dark, primary, secondary, onSecondary }) => (
  <>
    <Path fill={pale} d="M3 84a112 62 0 1 0 224 0a112 62 0 1 0-224 0Z" />
    <Outlined color={pale}>
      <Path fill={dark} transform="translate(66 88) rotate(-24)" d={ticket} />
    </Outlined>
    <Outlined color={pale}>
      <Path fill={primary} transform="translate(164 88) rotate(24)" d={ticket} />
    </Outlined>
    <Outlined color={pale}>
      <Path fill={secondary} transform="translate(115 76)" d={ticket} />
    </Outlined>
    <Path stroke={onSecondary} strokeWidth={2} strokeDasharray="5 5" opacity={0.5} d="M83 65h64" />
    <Path stroke={onSecondary} strokeWidth={4} strokeLinecap="round" opacity={0.7} d="M95 41h40M95 51h24" />
    <G transform="translate(96 75) scale(1.6)">
      <Path fill={primary} d={outlines.clover} />
    </G>
  </>
));
