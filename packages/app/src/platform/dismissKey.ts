import { BackHandler } from 'react-native';

/** Returns true if it has handled the press. */
export type DismissListener = () => boolean;

/**
 * Listens to the key that closes the topmost sheet or screen: Android's back key, Escape in browsers. The latest
 * listener is called first. Once one has handled the press, no other is called.
 */
export function onDismissKey(listener: DismissListener): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
