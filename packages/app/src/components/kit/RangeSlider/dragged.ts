export type Range = readonly [low: number, high: number];

export const within = (value: number, [least, most]: Range) =>
  Math.min(Math.max(Math.round(value), least), most);

/** The chosen range after one of its ends has been dragged; `change` is how much its value changes. */
export function dragged([low, high]: Range, end: 'from' | 'to', change: number, [min, max]: Range): Range {
  // where both values are equal, one thumb covers the other: the direction then decides which of them moves
  const isLower = low === high ? change < 0 : end === 'from';
  return isLower ? [within(low + change, [min, high]), high] : [low, within(high + change, [low, max])];
}
