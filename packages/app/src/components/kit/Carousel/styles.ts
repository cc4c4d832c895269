import { StyleSheet } from 'react-native';
import { space } from '~/theme/tokens';

/** A scroll view cuts off what stands out of it, so the strip is higher than its slides: their shadows need the room. */
export const styles = StyleSheet.create({
  strip: { marginVertical: -space.t1 },
  content: { height: '100%', paddingVertical: space.t1 },
});
