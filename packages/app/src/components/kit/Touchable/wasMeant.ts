import { duration } from '~/theme/tokens';

/** A press by a finger or the mouse. Keys and screen readers press without a place. */
export type PlacedPress = {
  /** What was pressed; undefined beside all controls. */
  control: unknown;
  series?: string;
  needsLook?: boolean | string;
  x: number;
  y: number;
  time: number;
};

/** A finger that presses twice stays within so many points. A browser on a phone moves the place by some, too. */
const spread = 8;
/**
 * How many milliseconds later a press seems for each further point. Customers who have looked in between aim anew, and
 * hit another place.
 */
const perPoint = 50;

let last: PlacedPress | undefined;

/**
 * Whether customers seem to mean what they are pressing. Many press everything twice, and by then something else may
 * have come under the finger: the second press was still meant for what stood there before. A caller that can look at
 * the screen tells whether that `isStillThere`; the customer then goes on to its neighbour.
 */
export function seemsMeant(
  press: PlacedPress,
  isStillThere: (last: PlacedPress) => boolean = () => false,
): boolean {
  const isSame = ({ control, series }: PlacedPress) =>
    control === press.control || (series !== undefined && series === press.series);
  const isSecondTap = ({ x, y, time, needsLook }: PlacedPress) => {
    const distance = Math.hypot(press.x - x, press.y - y);
    const limit = press.needsLook || needsLook === 'around' ? duration.lateSecondTap : duration.secondTap;
    return press.time - time + perPoint * Math.max(0, distance - spread) < limit;
  };
  return !last || isSame(last) || !isSecondTap(last) || isStillThere(last);
}

/** Also remembers the press, by which the next one is judged. */
export function wasMeant(...args: Parameters<typeof seemsMeant>): boolean {
  const isMeant = seemsMeant(...args);
  const [press] = args;
  // a press that did nothing isn't kept: a customer who goes on pressing would never get through
  if (isMeant && press.control) last = press;
  return isMeant;
}
