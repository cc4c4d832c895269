import { BackHandler } from 'react-native';

/** Takes over the phone's back key; answers the way to give it back. */
export function onBackKey(action: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    action();
    return true;
  });
  return () => subscription.remove();
}
