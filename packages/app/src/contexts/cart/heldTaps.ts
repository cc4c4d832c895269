const held = new Set<() => void>();

/**
 * A stepper holds a quick customer's taps back for a moment, and leaves here how to get them. Answers the function that
 * takes it away again.
 */
export function offerTaps(handOver: () => void) {
  held.add(handOver);
  return () => void held.delete(handOver);
}

/** For whoever goes on with the cart: a tap of this very moment counts, too. */
export const handOverTaps = () => [...held].forEach((handOver) => handOver());
