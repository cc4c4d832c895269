import { StyleSheet } from 'react-native';
import { space, touchSize } from '~/theme/tokens';
import { AwesomeIcon } from '../AwesomeIcon/AwesomeIcon';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';

interface FoldToggleProps {
  /** What a press does now: a key or a text. */
  label: string;
  isOpen: boolean;
  onPress: () => void;
}

/** The "show more" button under a text or list of which only the beginning shows. */
export const FoldToggle = ({ label, isOpen, onPress }: FoldToggleProps) => (
  <Touchable accessibilityLabel={label} aria-expanded={isOpen} onPress={onPress} style={styles.toggle}>
    <Text fontWeight="600" color="gray.600">
      {label}
    </Text>
    <AwesomeIcon icon={isOpen ? 'chevron-up' : 'chevron-down'} size="xs" color="gray.600" />
  </Touchable>
);

const styles = StyleSheet.create({
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.t2,
    minHeight: touchSize,
  },
});
