import type { ComponentType } from 'react';

/** Pages that show components in their states: open /kit/<name> in the browser build. */
export const pages: Record<string, () => Promise<{ default: ComponentType }>> = {
  address: () => import('./address'),
  club: () => import('./club'),
  core: () => import('./core'),
  details: () => import('./details'),
  forms: () => import('./forms'),
  frame: () => import('./frame'),
  grid: () => import('./grid'),
  html: () => import('./html'),
  lists: () => import('./lists'),
  pictures: () => import('./pictures'),
  placeholders: () => import('./placeholders'),
  products: () => import('./products'),
};
