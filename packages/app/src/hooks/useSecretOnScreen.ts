import { useEffect } from 'react';
import { showSecret } from '~/utils/secretsOnScreen';

/** Keeps crash reports without a picture of the screen while the calling field shows a password or a card. */
export const useSecretOnScreen = (isSecret = true) =>
  useEffect(() => (isSecret ? showSecret() : undefined), [isSecret]);
