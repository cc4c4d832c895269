import { duration } from '~/theme/tokens';

/** A press by a finger or the mouse. Keys and screen readers press without a place. */
export type PlacedPress = {
  /** What was pressed; undefined beside all controls. */
  control: unknown;
  x: number;
  y: number;
  time: number;
};

/** How far apart two presses of one finger at the same place may be, in points. */
const spread = 30;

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
    press.time - last.time >= duration.secondTap ||
    Math.hypot(press.x - last.x, press.y - last.y) >= spread ||
    isStillThere(last);
  if (!isMeant) last = { ...press, control: last?.control }; // so that a third press does nothing either
  else if (press.control) last = press;
  return isMeant;
}
