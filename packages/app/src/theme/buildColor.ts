import { readTag } from '~/platform/readTag';
import type { Color } from './colors';

/** A colour of the retailer's build file. An empty entry can arrive as one stray quote character. */
export function buildColor(key: string, builtIn: Color) {
  const value = readTag(key);
  return typeof value === 'string' && value !== '' && value !== '"' ? (value as Color) : builtIn;
}
