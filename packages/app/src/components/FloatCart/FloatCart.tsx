interface FloatCartProps {
  /** Pixels between the bar and the screen's bottom. */
  distanceToBottom?: number;
}

/** The way to the cart, with what is in it: it floats over a shop's screens while there is something. */
export function FloatCart(_: FloatCartProps) {
  return null;
}
