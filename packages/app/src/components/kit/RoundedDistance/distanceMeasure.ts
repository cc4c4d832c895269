/** A distance as its badge shows it: whole metres up to a thousand, then whole kilometres. */
export function distanceMeasure(metres: number | null): { measure: string; unit: 'm' | 'km' } {
  if (!metres) return { measure: '-', unit: 'km' };
  return metres > 1000
    ? { measure: String(Math.round(metres / 1000)), unit: 'km' }
    : { measure: String(metres), unit: 'm' };
}
