export interface Tapped {
  /** The quantity that the customer saw, and the one that they tapped to. */
  seen: number;
  wanted: number;
  /** The taps were sent, but nobody knows whether they arrived. */
  isSent: boolean;
}

/**
 * The quantity that a line shall have when the gateway turns out to hold another one than the customer saw, perhaps
 * because the cart has been ordered: what they tapped goes on top of it. Taps that have arrived already don't count
 * twice.
 */
export function putOnTop(held: number, { seen, wanted, isSent }: Tapped): number {
  const haveArrived = isSent && Math.min(seen, wanted) <= held && held <= Math.max(seen, wanted);
  return haveArrived ? wanted : Math.max(0, Number((held + wanted - seen).toFixed(3)));
}
