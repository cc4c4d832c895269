/*
 * Scatters a star, dots and short strips over a 260 by 200 picture in three colours. The middle, a
 * circle of radius 75 around (130, 100), stays empty for other content, so a new piece has to keep
 * its whole outline outside it.
 */
import { Circle, Rect } from '~/platform/svg';
import { defaultColors } from '~/theme/colors';
import { drawIllustration } from './drawIllustration';
import { Star } from './shapes';

/**
 * `x` and `y` are the middle of the strip, and `turn` is in degrees, clockwise if positive.
 */
interface StripProps {
  x: number;
  y: number;
  turn: number;
  fill: string;
}

/**
 * The rectangle lies around the origin, from -8 to 8 and from -3.5 to 3.5, so it turns about its
 * own middle before it is moved. With the two transforms swapped, the rotation would swing the
 * strip around the picture's corner.
 */
const Strip = ({ x, y, turn, fill }: StripProps) => (
  <Rect
    x={-8}
    y={-3.5}
    width={16}
    height={7}
    rx={3.5}
    fill={fill}
    transform={`translate(${x} ${y}) rotate(${turn})`}
  />
);

/** Confetti around a free disc, 150 wide, in the middle. */
export const Confetti = drawIllustration(260, 200, ({ primary, secondary }) => {
  // Comes from the default colours, not from the inks that the drawing receives.
  const green = defaultColors.success.color;
  return (
    <>
      <Star x={128} y={16} fill={secondary} />
      <Circle cx={38} cy={62} r={6} fill={secondary} />
      <Circle cx={228} cy={120} r={5} fill={secondary} />
      <Strip x={204} y={38} turn={-38} fill={secondary} />
      <Strip x={66} y={154} turn={-30} fill={secondary} />
      <Circle cx={206} cy={158} r={6} fill={primary} />
      <Circle cx={20} cy={118} r={4} fill={primary} />
      <Strip x={74} y={34} turn={48} fill={primary} />
      <Strip x={226} y={82} turn={14} fill={primary} />
      <Strip x={128} y={184} turn={8} fill={primary} />
      <Circle cx={96} cy={14} r={4} fill={green} />
      <Circle cx={164} cy={20} r={4} fill={green} />
      <Circle cx={96} cy={184} r={4} fill={green} />
      <Strip x={36} y={92} turn={-12} fill={green} />
      <Strip x={189} y={178} turn={-50} fill={green} />
    </>
  );
});
