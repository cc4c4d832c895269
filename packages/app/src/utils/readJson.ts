type Is<Value> = (value: unknown) => value is Value;

export const isText = (value: unknown) => typeof value === 'string';
export const isNumber = (value: unknown) => typeof value === 'number';
export const isFlag = (value: unknown) => typeof value === 'boolean';

export const isOptional =
  <Value>(is: Is<Value>) =>
  (value: unknown): value is Value | undefined =>
    value === undefined || is(value);

export const isNullable =
  <Value>(is: Is<Value>) =>
  (value: unknown): value is Value | null =>
    value === null || is(value);

export const isListOf =
  <Item>(is: Is<Item>) =>
  (value: unknown): value is Item[] =>
    Array.isArray(value) && value.every(is);

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const isRecordOf =
  <Value>(is: Is<Value>) =>
  (value: unknown): value is Record<string, Value> =>
    isRecord(value) && Object.values(value).every(is);

/** Checks the named properties. */
export const isObject =
  <Value extends object>(checks: { [Name in keyof Value]-?: Is<Value[Name]> }) =>
  (value: unknown): value is Value =>
    isRecord(value) && Object.entries<Is<unknown>>(checks).every(([name, is]) => is(value[name]));

/**
 * Reads what a device has stored as JSON. Another version of the app may have written it, or another program: whatever
 * isn't of the expected kind counts as nothing. (Forms check what customers type with a larger library, which the first
 * page can do without.)
 */
export function readJson<Value>(text: string | null, is: Is<Value>): Value | undefined {
  try {
    const value: unknown = JSON.parse(text ?? '');
    return is(value) ? value : undefined;
  } catch {
    return undefined;
  }
}
