/*
 * Holds the shapes that both animations share. They are drawn in the coordinates of the 320 wide
 * square of `Drawing`, so they fit together even when they lie in different layers. Each takes the
 * whole set of inks and picks its colours from it.
 */
import { Path, Rect } from '~/platform/svg';
import type { Inks } from '../illustrations/drawIllustration';
import { Apple, Outlined } from '../illustrations/shapes';

/**
 * A white blob from about x 36 to 288, which belongs behind the other shapes.
 */
export const Ground = ({ white }: Inks) => (
  <Path
    fill={white}
    d="M36 176c0-62 44-118 112-130 70-12 136 36 140 112 4 70-48 116-128 116S36 234 36 176Z"
  />
);

/** The groceries that stick out of the bag. */
export const Groceries = ({ white, primary, secondary, paleSecondary }: Inks) => (
  <>
    <Outlined color={white}>
      <Path fill={primary} d="M118 132c-22-16-28-46-16-74 20 18 28 48 16 74Z" />
    </Outlined>
    <Outlined color={white}>
      <Path fill={primary} d="M120 132c-8-28 4-56 30-68 6 30-6 56-30 68Z" />
    </Outlined>
    <Outlined color={white}>
      <Rect x={170} y={44} width={28} height={104} rx={14} fill={secondary} transform="rotate(12 184 96)" />
    </Outlined>
    <Path
      stroke={paleSecondary}
      strokeWidth={4}
      strokeLinecap="round"
      d="M183 70l13-6M179 88l13-6M176 106l13-6"
    />
    <Outlined color={white}>
      <Apple x={126} y={88} scale={1.25} fill={secondary} leaf={primary} />
    </Outlined>
  </>
);

/**
 * Has to be drawn after `Groceries`: its rim starts at y 120, while the leaves reach down to 132
 * and the tall rounded bar to about 147. The bag hides those ends, so the groceries seem to stand
 * in it.
 */
export const Bag = ({ white, primary, dark, secondary }: Inks) => (
  <>
    <Path fill={primary} d="M96 124h128l7 108a14 14 0 0 1-14 15H103a14 14 0 0 1-14-15l7-108Z" />
    <Path
      fill={dark}
      d="M99 120h122a4 4 0 0 1 4 4l1.6 22a4 4 0 0 1-4 4H97.4a4 4 0 0 1-4-4L95 124a4 4 0 0 1 4-4Z"
    />
    <Apple x={139} y={172} scale={1.05} fill={white} leaf={secondary} />
  </>
);
