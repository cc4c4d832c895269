import { AppState } from 'react-native';

/** Tells each time whether the app has come to the foreground or left it; answers the way to stop. */
export function onForegroundChange(listener: (inForeground: boolean) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'));
  return () => subscription.remove();
}
