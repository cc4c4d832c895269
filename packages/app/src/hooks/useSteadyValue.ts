import { useLayoutEffect, useRef, useState } from 'react';

type Parts = Record<string, unknown>;
type Action = (...values: unknown[]) => unknown;

const isAction = (part: unknown): part is Action => typeof part === 'function';

/**
 * For the value of a context: the object changes only when its data does. Its functions stay the same, but always run
 * their latest version, so that their users aren't rendered again.
 */
export function useSteadyValue<Value extends object>(value: Value): Value {
  const given = value as Parts;
  const latest = useRef(given);
  useLayoutEffect(() => {
    latest.current = given;
  });

  const [steady, setSteady] = useState(() => {
    const parts: Parts = { ...given };
    for (const [name, part] of Object.entries(given))
      if (isAction(part)) parts[name] = (...values: unknown[]) => (latest.current[name] as Action)(...values);
    return parts;
  });

  const changes = Object.entries(given).filter(([name, part]) => !isAction(part) && part !== steady[name]);
  if (!changes.length) return steady as Value;
  const next = { ...steady, ...Object.fromEntries(changes) };
  setSteady(next);
  return next as Value;
}
