let shown = 0;

/** Whether a password or a payment card is on the screen now. */
export const areSecretsOnScreen = () => shown > 0;

/** Call this when a field with a secret appears, and the returned function when the field disappears. */
export function showSecret() {
  shown += 1;
  return () => {
    shown -= 1;
  };
}
