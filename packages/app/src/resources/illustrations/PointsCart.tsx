import { Circle, Path, Rect } from '~/platform/svg';
import { drawIllustration } from './drawIllustration';
import { Apple, Coin, Outlined } from './shapes';

/** Tutorial of the points: shopping earns points. */
export const PointsCart = drawIllustration(240, 160, ({ white, primary, pale, dark, secondary }) => (
  <>
    <Path
      fill={pale}
      d="M20 92c0-38 28-66 68-78 42-12 88-8 114 18 22 22 26 52 16 80-10 26-44 36-98 36S20 132 20 92Z"
    />
    <Outlined color={pale}>
      <Path fill={primary} d="M112 66c-15-12-18-32-9-50 13 14 17 32 9 50Z" />
    </Outlined>
    <Outlined color={pale}>
      <Path fill={primary} d="M113 66c-4-18 4-36 21-45 4 19-3 37-21 45Z" />
    </Outlined>
    <Outlined color={pale}>
      <Rect x={140} y={22} width={19} height={58} rx={9.5} fill={secondary} transform="rotate(14 150 50)" />
    </Outlined>
    <Outlined color={pale}>
      <Apple x={76} y={40} fill={secondary} leaf={primary} />
    </Outlined>
    <Path fill={primary} d="M62 68h122a7 7 0 0 1 7 8l-8 35a9 9 0 0 1-9 7H83a9 9 0 0 1-9-7L62 68Z" />
    <Path
      fill="none"
      stroke={dark}
      strokeWidth={8}
      strokeLinecap="round"
      strokeLinejoin="round"
      d="M38 50h13a7 7 0 0 1 7 5l16 62a12 12 0 0 0 12 9h88"
    />
    <Path stroke={pale} strokeWidth={5} strokeLinecap="round" d="M96 82l4 22M124 82v22M152 82l-4 22" />
    <Circle cx={94} cy={141} r={9} fill={dark} />
    <Circle cx={164} cy={141} r={9} fill={dark} />
    <Coin x={196} y={42} r={19} fill={secondary} star={white} outline={pale} />
  </>
));
