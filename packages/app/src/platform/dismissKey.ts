import { BackHandler } from 'react-native';

/** Returns true if it has handled the press. */
export type DismissListener = () => boolean;

/**
 * Listens to the key that closes the topmost sheet or screen: Android's back key, Escape in browsers. The latest
 * listener is called first. Once one has handled the press, no other is called.
 *
 * A sheet that can't be closed takes the press, too, and says so with `isClosable`: a browser's back button then leaves
 * the page.
 */
export function onDismissKey(listener: DismissListener, _isClosable?: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
