import { View } from 'react-native';
import { Text } from '~/components/kit/Text/Text';
import { resolveColor, type ColorValue } from '~/theme/colors';
import { makeStyles, useTheme } from '~/theme/ThemeContext';
import { radius, space } from '~/theme/tokens';

/**
 * Says how large a purchase must be for a voucher. The title interrupts the frame, so `bgColor` must be the colour
 * behind it.
 */
export function ValueDisclaimer({ bgColor = 'white' }: { bgColor?: ColorValue }) {
  const styles = useStyles();
  const { colors } = useTheme();
  return (
    <View style={styles.frame}>
      <View style={[styles.title, { backgroundColor: resolveColor(colors, bgColor) }]}>
        <Text fontWeight="700">component.voucher_value_disclaimer.disclaimer_title</Text>
      </View>
      <Text textAlign="center">component.voucher_value_disclaimer.disclaimer_message</Text>
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  frame: {
    marginTop: space.t6,
    marginBottom: space.t4,
    padding: space.t4,
    borderWidth: 1,
    borderColor: colors.gray[400],
    borderRadius: radius.control,
  },
  title: { position: 'absolute', top: -11, alignSelf: 'center', paddingHorizontal: space.t2 },
}));
