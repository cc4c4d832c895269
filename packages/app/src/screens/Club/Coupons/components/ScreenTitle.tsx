/*
 * Draws a centred heading with a grey subtitle under it, on a white ground of its own; both texts
 * come from the caller.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/kit/Text/Text';
import { space } from '~/theme/tokens';

/** The title above a list of coupons. */
export const ScreenTitle = ({ title, subtitle }: { title: string; subtitle: string }) => (
  <View style={styles.head}>
    <Text role="heading" fontSize="2xl" fontWeight="700" textAlign="center" letterSpacing={-0.3}>
      {title}
    </Text>
    <Text color="gray.600" textAlign="center" mt="t3/2">
      {subtitle}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  head: {
    paddingTop: space.t5,
    paddingBottom: space.t2,
    paddingHorizontal: space.t6,
    backgroundColor: '#fff',
  },
});
