/*
 * Draws one tab of the category row as a radio button, underlined and in bolder, darker text when
 * selected. It keeps no state; the parent passes the selection and handles the press.
 */
import { StyleSheet } from 'react-native';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { touchSize } from '~/theme/tokens';

interface TabProps {
  label: string;
  isSelected: boolean;
  onPress: () => void;
}

export const Tab = ({ label, isSelected, onPress }: TabProps) => (
  <Touchable
    hitSlop={0}
    accessibilityLabel={null}
    role="radio"
    actsAtOnce
    series="tabs" // the chosen one moves to the middle, and brings another under the finger
    aria-checked={isSelected}
    borderBottomColor={isSelected ? 'gray.800' : 'transparent'}
    onPress={onPress}
    style={styles.tab}
  >
    <Text
      raw
      fontSize="md"
      fontWeight={isSelected ? '600' : '400'}
      color={isSelected ? 'gray.800' : 'gray.600'}
    >
      {label}
    </Text>
  </Touchable>
);

/**
 * The bottom border is 2 thick in both states and merely transparent when unselected, so selecting
 * a tab doesn't shift its label.
 */
const styles = StyleSheet.create({
  tab: { minHeight: touchSize, justifyContent: 'center', borderBottomWidth: 2 },
});
