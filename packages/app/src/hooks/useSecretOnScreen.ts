import { useEffect } from 'react';
import { showSecret } from '~/utils/secretsOnScreen';

/** While the calling field shows a password or a card, crash reports contain no picture of the screen. */
export const useSecretOnScreen = (isSecret = true) =>
  useEffect(() => (isSecret ? showSecret() : undefined), [isSecret]);
