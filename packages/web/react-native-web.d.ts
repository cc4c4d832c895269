declare module 'react-native-web' {
  import type { StyleSheet as NativeStyleSheet } from 'react-native';

  export * from 'react-native';
  export const StyleSheet: typeof NativeStyleSheet & {
    /** Returns the CSS rules of everything that has been rendered. */
    getSheet(): { id: string; textContent: string };
  };
}
