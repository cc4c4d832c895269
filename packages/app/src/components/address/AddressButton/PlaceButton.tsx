/*
 * Lays out a pressable row: an icon, a column with the subtitle above the caller's children, and
 * an arrow. Props that it has no use for itself go on to `Touchable`.
 */
import type { PropsWithChildren, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '~/theme/tokens';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';

type PlaceButtonProps = PropsWithChildren<{
  icon: ReactElement;
  subtitle?: string;
  /**
   * Required but nullable, so a caller without a label has to say so.
   */
  accessibilityLabel: string | null;
  testID?: string;
  onPress: () => void;
}>;

/** A row with the chosen address or store; a press lets the customer change it. */
export function PlaceButton({ icon, subtitle, children, ...button }: PlaceButtonProps) {
  // An empty subtitle counts as none and leaves no line behind.
  return (
    <Touchable {...button} style={styles.row}>
      <View style={styles.icon}>{icon}</View>
      <View style={styles.texts}>
        {subtitle ? (
          <Text fontSize="xs" color="gray.600">
            {subtitle}
          </Text>
        ) : null}
        {children}
      </View>
      <AwesomeIcon icon="angle-right" size="2xl" color="client.secondary.backgroundColor" />
    </Touchable>
  );
}

/**
 * The icon's fixed width makes the texts of different rows start at the same place, and `flex: 1`
 * pushes the arrow to the far edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.t3, minHeight: 58 },
  icon: { width: 24, alignItems: 'center' },
  texts: { flex: 1 },
});
