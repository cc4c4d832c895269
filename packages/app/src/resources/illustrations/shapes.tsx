import type { PropsWithChildren } from 'react';
import { Circle, G, Path } from '~/platform/svg';

/**
 * Draws shapes with an outline, usually in the background's colour, to separate them from what they overlap. Phones
 * paint an outline over its shape, so the shapes are drawn again on top.
 */
export const Outlined = ({ color, children }: PropsWithChildren<{ color: string }>) => (
  <>
    <G stroke={color} strokeWidth={5} strokeLinejoin="round">
      {children}
    </G>
    {children}
  </>
);

type Placed = { x: number; y: number; scale?: number };

/** An apple, 40 wide and 38 high. */
export const Apple = ({ x, y, scale = 1, fill, leaf }: Placed & { fill: string; leaf: string }) => (
  <G transform={`translate(${x} ${y}) scale(${scale})`}>
    <Path
      fill={fill}
      d="M20 11c-9-5-18 1-18 11 0 9 7 16 13 16 2 0 3-1 5-1s3 1 5 1c6 0 13-7 13-16 0-10-9-16-18-11Z"
    />
    <Path fill={leaf} d="M20 10C19 3 25 0 32 1c0 6-5 10-12 9Z" />
  </G>
);

/** A star, 20 wide. `x` and `y` are its middle. */
export const Star = ({ x, y, scale = 1, fill }: Placed & { fill: string }) => (
  <Path
    transform={`translate(${x} ${y}) scale(${scale})`}
    fill={fill}
    stroke={fill}
    strokeWidth={1.5}
    strokeLinejoin="round"
    d="M0-10 2.9-4.1 9.5-3.1 4.8 1.5 5.9 8.1 0 5-5.9 8.1-4.8 1.5-9.5-3.1-2.9-4.100Z"
  />
);

/** A club point. */
export const Coin = (props: {
  x: number;
  y: number;
  r: number;
  fill: string;
  star: string;
  outline: string;
}) => (
  <>
    <Outlined color={props.outline}>
      <Circle cx={props.x} cy={props.y} r={props.r} fill={props.fill} />
    </Outlined>
    <Star x={props.x} y={props.y} scale={props.r / 17} fill={props.star} />
  </>
);
