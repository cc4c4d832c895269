/**
 * Picks a value or undefined by truthiness, so 0 and NaN count as false, and tests whether
 * something parses as JSON.
 */
export const ifTrue = <Value>(condition: unknown, value: Value): Value | undefined =>
  condition ? value : undefined;

export const ifFalse = <Value>(condition: unknown, value: Value): Value | undefined =>
  condition ? undefined : value;

export function isJSONString(value: unknown): boolean {
  try {
    // The argument is turned into text first: null and 12 give true, undefined gives false.
    JSON.parse(value as string);
    return true;
  } catch {
    return false;
  }
}
