import { Circle, Path } from '~/platform/svg';
import { drawIllustration } from './drawIllustration';
import { Apple, Outlined } from './shapes';

/** Replaces a missing offer picture. */
export const NotFoundOffer = drawIllustration(
  320,
  160,
  ({ white, primary, pale, secondary, onSecondary }) => (
    <>
      <Path fill={pale} d="M62 92c0-40 34-72 82-78 56-8 118 16 118 68 0 44-42 64-102 64S62 130 62 92Z" />
      <Path
        fill="none"
        stroke={primary}
        strokeWidth={7}
        strokeLinecap="round"
        d="M142 54V44a18 18 0 0 1 36 0v10"
      />
      <Path fill={white} d="M116 54h88l7 74a10 10 0 0 1-10 11h-82a10 10 0 0 1-10-11l7-74Z" />
      <Apple x={139} y={74} scale={1.05} fill={primary} leaf={secondary} />
      <Outlined color={pale}>
        <Circle cx={213} cy={54} r={25} fill={secondary} />
      </Outlined>
      <Path stroke={onSecondary} strokeWidth={5} strokeLinecap="round" d="M203 61 223 47" />
      <Circle cx={206} cy={46} r={4.4} fill={onSecondary} />
      <Circle cx={220} cy={62} r={4.4} fill={onSecondary} />
    </>
  ),
);
