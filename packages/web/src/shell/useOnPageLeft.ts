import { useEffect, useEffectEvent } from 'react';
import { useNavigation } from '~/navigation/library.site';

/**
 * Runs when the customer follows a link or goes back. What they have opened around a page closes then. What they open
 * while the next page is loading stays.
 */
export function useOnPageLeft(callback: () => void) {
  const navigation = useNavigation();
  const run = useEffectEvent(callback);
  useEffect(() => navigation.addListener('blur', () => run()), [navigation]);
}
