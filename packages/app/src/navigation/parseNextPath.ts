/**
 * Builds a path from a pattern and a record of values: a value whose name stands in brackets in
 * the pattern goes there, and the others form the query in the record's order.
 */
export type PathRecord = { pathname: string; query?: Record<string, unknown> | null };

const isNothing = (value: unknown) => value === null || value === undefined;

const encoded = (value: unknown) => (isNothing(value) ? '' : encodeURIComponent(String(value)));

/**
 * Turns a record such as { pathname: "/order_details/[id]", query: { id: 12, back: "home" } } into the path
 * "/order_details/12?back=home".
 */
export function parseNextPath(target?: string | PathRecord | null): string {
  if (!target || typeof target === 'string') return target ?? '';

  let path = target.pathname;
  const rest: string[] = [];
  // Kept apart from `rest`, because a null value sets it without adding anything: { x: null }
  // turns "/a" into "/a?".
  let hasRest = false;
  for (const [key, value] of Object.entries(target.query ?? {})) {
    const placeholder = `[${key}]`;
    if (path.includes(placeholder)) path = path.replace(placeholder, () => encoded(value));
    else {
      hasRest = true;
      if (!isNothing(value)) rest.push(`${encoded(key)}=${encoded(value)}`);
    }
  }
  return hasRest ? `${path}?${rest.join('&')}` : path;
}
