import { BackHandler } from 'react-native';

/** Answers whether it took the press. */
export type DismissListener = () => boolean;

/**
 * Listens to the key that closes what lies on top: Android's back, a browser's Escape.
 * The last to listen is asked first, and a press that it takes reaches no other.
 */
export function onDismissKey(listener: DismissListener): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
