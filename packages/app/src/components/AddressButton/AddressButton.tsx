/*
 * Draws one pressable row: a location icon, an optional subtitle, the address or a placeholder,
 * and an arrow. It keeps no state of its own, so the parent passes the address in and decides what
 * a press does. The same address feeds the lines on the screen and the one label that is spoken
 * for the whole row.
 */
import { StyleSheet, View } from 'react-native';
import type { DeliveryAddress } from '../../client/localState';
import { Arrow } from '../../resources/icons/shopIcons';
import { useTheme } from '../../theme/ThemeContext';
import { space } from '../../theme/tokens';
import { AwesomeIcon } from '../AwesomeIcon/AwesomeIcon';
import { Text, textOf } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';

interface AddressButtonProps {
  onPress: () => void;
  address?: DeliveryAddress | null;
  subtitle?: string;
  /** Stands where there is no address yet. */
  placeholder: string;
}

const spoken = 'accessibility.component.address_button';

/** The chosen address, which a press lets the customer change. */
export function AddressButton({ onPress, address, subtitle, placeholder }: AddressButtonProps) {
  const { colors } = useTheme();
  // Missing parts drop out together with their comma: "Rua A" and "10" give "Rua A, 10", and
  // without a number it is just "Rua A". Without an address it stays null or undefined and isn't
  // drawn.
  const street = address && [address.street, address.number].filter(Boolean).join(', ');
  // What follows the button's own name in the spoken label. The placeholder goes through textOf
  // here because the label is a plain string, and an empty street or neighborhood is filtered out
  // before the parts are joined.
  const shown = address ? [street, address.neighborhood] : [textOf(placeholder)];
  return (
    <Touchable
      accessibilityLabel={[textOf(`${spoken}.button`), ...shown].filter(Boolean).join(', ')}
      testID={`${spoken}.button`}
      onPress={onPress}
      style={styles.row}
    >
      <View style={styles.icon}>
        <AwesomeIcon icon="location-dot" size="xl" />
      </View>
      <View style={styles.texts}>
        {subtitle ? (
          <Text fontSize="xs" color="gray.600">
            {subtitle}
          </Text>
        ) : null}
        {address ? (
          <>
            <Text
              raw
              fontSize="md"
              fontWeight="600"
              numberOfLines={1}
              testID={`${spoken}.street_and_address_number`}
            >
              {street}
            </Text>
            <Text raw color="gray.600" numberOfLines={1} testID={`${spoken}.neighborhood`}>
              {address.neighborhood}
            </Text>
          </>
        ) : (
          <Text fontSize="md" fontWeight="600">
            {placeholder}
          </Text>
        )}
      </View>
      <Arrow fill={colors.client.secondary.backgroundColor} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.t3, minHeight: 56 },
  icon: { width: 24, alignItems: 'center' },
  texts: { flex: 1 },
});
