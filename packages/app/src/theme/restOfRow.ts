/**
 * The style of the part of a wrapping row that takes the room that the others leave. With less than `leastWidth` left,
 * it gets a line of its own. It must not have `flexShrink`: phones never wrap a row in which one part alone can both
 * grow and shrink.
 */
export const restOfRow = (leastWidth: number) =>
  ({ flexGrow: 1, flexBasis: leastWidth, maxWidth: '100%' }) as const;
