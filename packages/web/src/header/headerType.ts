/**
 * The union type of the same name is derived from these values.
 */
export const EWebHeaderType = {
  FULL: 'full',
  COMPACT: 'compact',
  MINIMAL: 'minimal',
  HEADLESS: 'headless',
} as const;
export type EWebHeaderType = (typeof EWebHeaderType)[keyof typeof EWebHeaderType];
