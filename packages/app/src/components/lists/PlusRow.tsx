/*
 * Draws a centred row with a plus in a white circle and a text beside it, all of it one press
 * target. The caller decides what a press does and when the row is disabled, as
 * `AddMoreShoppingList` does once the customer has `maxLists` lists.
 */
import { StyleSheet, View } from 'react-native';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { radius, shadows, space } from '~/theme/tokens';

/**
 * The content must be a string, since it is both the visible text and the accessibility label.
 */
interface PlusRowProps {
  /** Says what a press adds. */
  children: string;
  disabled?: boolean;
  onPress: () => void;
  testID?: string;
}

/** The row below a list that adds something to it. */
export function PlusRow({ children, disabled = false, onPress, testID }: PlusRowProps) {
  // The icon and the text share this colour, so a disabled row turns grey as a whole.
  const color = disabled ? 'gray.300' : 'gray.800';
  return (
    <Touchable
      accessibilityLabel={children}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      style={styles.row}
    >
      <View style={styles.plus}>
        <AwesomeIcon icon="plus" size="lg" color={color} />
      </View>
      <Text fontSize="md" fontWeight="600" color={color}>
        {children}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: space.t3,
    minHeight: 84,
    paddingHorizontal: space.t4,
  },
  plus: {
    ...shadows.card,
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: radius.full,
    backgroundColor: '#fff',
  },
});
