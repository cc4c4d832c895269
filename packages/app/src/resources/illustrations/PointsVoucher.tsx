import { Path, Rect } from '~/platform/svg';
import { drawIllustration } from './drawIllustration';
import { Coin, Outlined, Star } from './shapes';

/** Tutorial of the points: a press turns points into a voucher. */
export const PointsVoucher = drawIllustration(
  240,
  160,
  ({ white, primary, onPrimary, pale, dark, secondary, onSecondary }) => (
    <>
      <Path fill={pale} d="M18 88c0-42 38-74 94-76 60-2 110 24 110 70 0 44-46 66-104 66S18 130 18 88Z" />
      <Rect x={82} y={8} width={82} height={144} rx={15} fill={dark} />
      <Rect x={89} y={15} width={68} height={130} rx={9} fill={white} />
      <Path
        fill={primary}
        d="M97 26h52a4 4 0 0 1 4 4v8a7 7 0 0 0 0 14v8a4 4 0 0 1-4 4H97a4 4 0 0 1-4-4v-8a7 7 0 0 0 0-14v-8a4 4 0 0 1 4-4Z"
      />
      <Star x={123} y={45.5} scale={1.15} fill={onPrimary} />
      <Path stroke={pale} strokeWidth={7} strokeLinecap="round" d="M101 75h44" />
      <Rect x={97} y={89} width={52} height={24} rx={8} fill={secondary} />
      <Path stroke={onSecondary} strokeWidth={5} strokeLinecap="round" d="M112 101h16" />
      <Coin x={44} y={116} r={18} fill={secondary} star={white} outline={pale} />
      <Coin x={62} y={84} r={14} fill={primary} star={onPrimary} outline={pale} />
      <Outlined color={pale}>
        <Path
          fill={primary}
          d="M132.29 108.24c-.57-2.26.8-4.55 3.07-5.11s4.55.8 5.11 3.07l3.78 15.17c.68-1 1.71-1.76 2.97-2.07 2.1-.53 4.24.36 5.4 2.05.66-1.18 1.78-2.1 3.2-2.45 2.58-.65 5.2.82 6.03 3.3.67-1 1.7-1.76 2.97-2.07 2.7-.68 5.46.98 6.13 3.69l1.23 4.91.4 1.64 1.23 4.9c1.8 7.24-2.6 14.57-9.83 16.37l-1.64.41-6.55 1.64-.54.13q-.77.2-1.53.27c-5.8.84-11.74-.77-16.34-4.5l-9.82-8c-1.81-1.47-2.08-4.12-.61-5.93s4.12-2.08 5.93-.61l7.64 6.21zm18.2 24.16c-.23-.9-1.15-1.45-2.05-1.23s-1.45 1.15-1.23 2.05l2.45 9.82c.22.9 1.14 1.45 2.04 1.23.9-.23 1.46-1.15 1.23-2.05zm4.5-2.86c-.9.22-1.46 1.14-1.23 2.04l2.45 9.83c.22.9 1.14 1.45 2.04 1.23.9-.23 1.46-1.15 1.23-2.05l-2.45-9.82c-.22-.9-1.14-1.46-2.04-1.23m8.6-.4c-.23-.9-1.15-1.46-2.05-1.24-.9.23-1.46 1.15-1.23 2.05l2.45 9.82c.22.9 1.14 1.46 2.04 1.23s1.46-1.14 1.23-2.04z"
        />
      </Outlined>
    </>
  ),
);
