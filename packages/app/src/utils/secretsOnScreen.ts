let shown = 0;

/** Whether a password or a payment card can be read on the screen, now. */
export const areSecretsOnScreen = () => shown > 0;

/** Call it when such a field appears, and what it answers when the field goes. */
export function showSecret() {
  shown += 1;
  return () => {
    shown -= 1;
  };
}
