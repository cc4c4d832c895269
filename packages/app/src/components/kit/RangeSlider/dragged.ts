export type Range = readonly [low: number, high: number];

export const within = (value: number, [least, most]: Range) =>
  Math.min(Math.max(Math.round(value), least), most);

/** The chosen part of a range, after one of its ends was drawn so far from where it was. */
export function dragged([low, high]: Range, end: 'from' | 'to', way: number, [min, max]: Range): Range {
  // where both stand on one spot, one thumb hides the other: the finger's direction says which of them goes
  const isLower = low === high ? way < 0 : end === 'from';
  return isLower ? [within(low + way, [min, high]), high] : [low, within(high + way, [low, max])];
}
