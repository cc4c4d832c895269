import { buildValues } from './buildValues';

/** Reads one of the retailer's build values. A missing one gives null and a warning. */
export function readTag(key: string): string | null {
  const value = buildValues()[key];
  if (value !== undefined) return value;
  console.warn(`Env Tag ${key} as undefined`);
  return null;
}
