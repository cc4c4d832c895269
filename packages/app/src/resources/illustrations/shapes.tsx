import type { PropsWithChildren } from 'react';
import { Circle, G, Path } from '~/platform/svg';

/**
 * Parts shapes from what they overlap by a line in the ground's colour. Phones paint an outline over its shape,
 * so the shapes are drawn a second time above the line.
 */
export const Parted = ({ by, children }: PropsWithChildren<{ by: string }>) => (
  <>
    <G stroke={by} strokeWidth={5} strokeLinejoin="round">
      {children}
    </G>
    {children}
  </>
);

type Placed = { x: number; y: number; scale?: number };

/** 40 wide and 38 high. */
export const Apple = ({ x, y, scale = 1, fill, leaf }: Placed & { fill: string; leaf: string }) => (
  <G transform={`translate(${x} ${y}) scale(${scale})`}>
    <Path
      fill={fill}
      d="M20 11c-9-5-18 1-18 11 0 9 7 16 13 16 2 0 3-1 5-1s3 1 5 1c6 0 13-7 13-16 0-10-9-16-18-11Z"
    />
    <Path fill={leaf} d="M20 10C19 3 25 0 32 1c0 6-5 10-12 9Z" />
  </G>
);

/** 20 wide, around its middle. */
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
export const Coin = (props: { x: number; y: number; r: number; fill: string; star: string; by: string }) => (
  <>
    <Parted by={props.by}>
      <Circle cx={props.x} cy={props.y} r={props.r} fill={props.fill} />
    </Parted>
    <Star x={props.x} y={props.y} scale={props.r / 17} fill={props.star} />
  </>
);
