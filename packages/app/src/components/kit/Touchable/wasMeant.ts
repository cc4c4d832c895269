import { duration } from '~/theme/tokens';

/** A press by a finger or the mouse. Keys and screen readers press without a place. */
export type PlacedPress = {
  /** What was pressed; undefined beside all controls. */
  control: unknown;
  x: number;
  y: number;
  time: number;
};

/**
 * How much later a press seems for each point that it is away from the last one. A finger that presses twice hardly
 * moves, and a customer who has looked in between aims anew.
 */
const perPoint = 25;

let last: PlacedPress | undefined;

/**
 * Whether customers meant what they have pressed. Many press everything twice, and by then something else may have come
 * under the finger: the second press was still meant for what stood there before. A caller that can look at the screen
 * tells whether that `isStillThere`; the customer then goes on to its neighbour.
 */
export function wasMeant(
  press: PlacedPress,
  isStillThere: (last: PlacedPress) => boolean = () => false,
): boolean {
  const isMeant =
    !last ||
    last.control === press.control ||
    press.time - last.time + perPoint * Math.hypot(press.x - last.x, press.y - last.y) >=
      duration.secondTap ||
    isStillThere(last);
  // a press that did nothing isn't kept: a customer who goes on pressing would never get through
  if (isMeant && press.control) last = press;
  return isMeant;
}
