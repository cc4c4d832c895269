const secretKeys = new Set(['cookies', 'query_string', 'http.query', 'url.query', 'arguments']);

/** The query part of addresses, which can hold keys, postal codes and one-time codes, and tokens after "Bearer". */
const secretTexts = /\?[^\s"'?]*=[^\s"']*|(Bearer )\S+/g; // Safari has no lookbehind before 16.4

const isPlain = (value: unknown): value is Record<string, unknown> =>
  value !== null && typeof value === 'object' && Object.getPrototypeOf(value) === Object.prototype;

/** Returns a report, or a part of it, without secrets. */
export function withoutSecrets<Value>(value: Value): Value;
export function withoutSecrets(value: unknown): unknown {
  if (typeof value === 'string') return value.replace(secretTexts, '$1');
  if (Array.isArray(value)) return value.map((entry) => withoutSecrets(entry));
  if (!isPlain(value)) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([key]) => !secretKeys.has(key))
      .map(([key, entry]) => [key, withoutSecrets(entry)]),
  );
}
