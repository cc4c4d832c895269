import { G, Path, Rect } from '~/platform/svg';
import { drawIllustration } from './drawIllustration';
import { Outlined, Star } from './shapes';

/** Tutorial of the points: the customer uses a voucher when they pay. */
export const PointsMachine = drawIllustration(
  240,
  160,
  ({ white, primary, pale, dark, secondary, onSecondary }) => (
    <>
      <Path fill={pale} d="M24 78c4-44 40-74 94-74 60 0 102 32 102 80 0 42-42 64-100 64-60 0-100-26-96-70Z" />
      <G transform="rotate(-8 112 84)">
        <Path fill={white} d="M84 54V14l9 6 9-6 9 6 9-6 9 6 9-6v40Z" />
        <Path stroke={pale} strokeWidth={5} strokeLinecap="round" d="M94 30h34M94 41h22" />
        <Rect x={70} y={46} width={82} height={108} rx={14} fill={dark} />
        <Rect x={80} y={57} width={62} height={33} rx={6} fill={white} />
        <Path
          fill="none"
          stroke={primary}
          strokeWidth={5.5}
          strokeLinecap="round"
          strokeLinejoin="round"
          d="M101 74l7 7 13-14"
        />
        <Path
          stroke={pale}
          strokeWidth={10}
          strokeLinecap="round"
          d="M85 104h6M108 104h6M131 104h6M85 120h6M108 120h6M131 120h6M85 137h29"
        />
        <Path stroke={secondary} strokeWidth={10} strokeLinecap="round" d="M131 137h6" />
      </G>
      <G transform="rotate(14 182 98)">
        <Outlined color={pale}>
          <Rect x={140} y={70} width={76} height={50} rx={8} fill={secondary} />
        </Outlined>
        <Path stroke={onSecondary} strokeWidth={5} strokeLinecap="round" d="M152 88h22M152 100h14" />
        <Star x={198} y={102} fill={onSecondary} />
      </G>
    </>
  ),
);
