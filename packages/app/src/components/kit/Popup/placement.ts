export type Frame = { x: number; y: number; width: number; height: number };
export type Size = { width: number; height: number };
export type Place = { top: number; left?: number; right?: number };

const gap = 4;

type MenuSide = { toRight?: boolean; isHeader?: boolean };

/** A menu stands below its button, or above it where it would leave the window. */
export function placeOfMenu(
  button: Frame | null,
  menu: Size,
  window: Size,
  { toRight, isHeader }: MenuSide,
): Place {
  const { x, y, width, height } = button ?? { x: 0, y: 0, width: 0, height: 0 };
  const below = y + height + gap;
  const above = y - menu.height - gap;
  const top = below + menu.height > window.height && above > 0 ? above : below;
  return toRight
    ? { top, left: isHeader ? 16 : x }
    : { top, right: isHeader ? 16 : window.width - width - x };
}

/** A tip stands above what it explains, else to the right, else to the left, else in the screen's corner. */
export function placeOfTip(trigger: Frame | null, tip: Size, window: Size): Place {
  if (trigger) {
    const { x, y, width, height } = trigger;
    const fits = (left: number) => left > 0 && left + tip.width < window.width;

    const above = { top: y - tip.height - gap, left: x + (width - tip.width) / 2 };
    if (above.top > 0 && fits(above.left)) return above;

    const top = Math.max(8, y + (height - tip.height) / 2);
    const [right, left] = [x + width + gap, x - tip.width - gap];
    if (fits(right)) return { top, left: right };
    if (left > 0) return { top, left };
  }
  return { top: 0, left: 0 };
}
