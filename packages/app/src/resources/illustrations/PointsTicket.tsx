import { G, Path } from '~/platform/svg';
import { drawIllustration } from './drawIllustration';
import { Coin, Outlined, Star } from './shapes';

/** Tutorial of the points: points buy vouchers. */
export const PointsTicket = drawIllustration(
  240,
  160,
  ({ white, primary, pale, dark, secondary, paleSecondary }) => (
    <>
      <Path fill={pale} d="M22 84c0-40 36-70 88-72 56-2 108 22 108 70 0 42-44 66-100 66S22 124 22 84Z" />
      <Path
        fill={primary}
        transform="rotate(10 130 70)"
        d="M76 20h88a9 9 0 0 1 9 9v55a9 9 0 0 1-9 9H76a9 9 0 0 1-9-9V69a13 13 0 0 0 0-26V29a9 9 0 0 1 9-9Z"
      />
      <G transform="rotate(-9 118 96)">
        <Outlined color={pale}>
          <Path
            fill={secondary}
            d="M54 56h128a10 10 0 0 1 10 10v15a15 15 0 0 0 0 30v15a10 10 0 0 1-10 10H54a10 10 0 0 1-10-10v-15a15 15 0 0 0 0-30V66a10 10 0 0 1 10-10Z"
          />
        </Outlined>
        <Path
          stroke={paleSecondary}
          strokeWidth={5}
          strokeLinecap="round"
          strokeDasharray="1 11"
          d="M150 68v56"
        />
        <Star x={98} y={97} scale={2.3} fill={white} />
      </G>
      <Coin x={204} y={118} r={17} fill={dark} star={white} outline={pale} />
    </>
  ),
);
