import { Text } from '../Text/Text';
import { Touchable, type TouchableProps } from '../Touchable/Touchable';

type TextButtonProps = Pick<TouchableProps, 'role' | 'busy' | 'testID' | 'onPress'> & { children: string };

/** An underlined text to press, where a real button would be too much. */
export const TextButton = ({ children, ...press }: TextButtonProps) => (
  <Touchable {...press} accessibilityLabel={null}>
    <Text fontSize="md" fontWeight="600" textDecoration="underline">
      {children}
    </Text>
  </Touchable>
);
