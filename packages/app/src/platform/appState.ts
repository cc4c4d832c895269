import { AppState } from 'react-native';

/** Calls the listener when the app comes to the foreground or leaves it. Returns the function that stops this. */
export function onForegroundChange(listener: (inForeground: boolean) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'));
  return () => subscription.remove();
}
