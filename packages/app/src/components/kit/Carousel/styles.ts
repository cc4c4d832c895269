import { StyleSheet } from 'react-native';
import { space } from '~/theme/tokens';

/** The strip clips what leaves it: it is higher than its slides by the room that their shadows take. */
export const styles = StyleSheet.create({
  strip: { marginVertical: -space.t1 },
  content: { height: '100%', paddingVertical: space.t1 },
});
