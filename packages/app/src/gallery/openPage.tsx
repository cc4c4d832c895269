import type { ComponentType } from 'react';

/** The gallery is for looking at components in a browser; a phone has none. */
export function openPage(): ComponentType | null {
  return null;
}
