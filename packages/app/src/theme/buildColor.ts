import { readTag } from '~/platform/readTag';
import type { Color } from './colors';

/** Reads a colour from the retailer's build values. An empty value can arrive as a single quote character. */
export function buildColor(key: string, builtIn: Color) {
  const value = readTag(key);
  return typeof value === 'string' && value !== '' && value !== '"' ? (value as Color) : builtIn;
}
