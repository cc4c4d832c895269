declare module 'react-native-web' {
  import type { StyleSheet as NativeStyleSheet } from 'react-native';

  export * from 'react-native';
  export const StyleSheet: typeof NativeStyleSheet & {
    /** The rules of everything that has been drawn. */
    getSheet(): { id: string; textContent: string };
  };
}
