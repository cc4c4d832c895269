import type { ComponentType } from 'react';

/** Only browsers have the gallery. */
export function openPage(): ComponentType | null {
  return null;
}
