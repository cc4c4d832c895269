import { buildValues } from './buildValues';

/** A value that the retailer's build defines, or null with a warning when it doesn't. */
export function readTag(key: string): string | null {
  const value = buildValues()[key];
  if (value !== undefined) return value;
  console.warn(`Env Tag ${key} as undefined`);
  return null;
}
