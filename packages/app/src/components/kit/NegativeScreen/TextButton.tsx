import { Text } from '../Text/Text';
import { Touchable, type TouchableProps } from '../Touchable/Touchable';

type TextButtonProps = Pick<TouchableProps, 'role' | 'busy' | 'testID' | 'onPress'> & { children: string };

/** An underlined text that can be pressed, for the way on from a `NegativeScreen`. */
export const TextButton = ({ children, ...press }: TextButtonProps) => (
  <Touchable {...press} accessibilityLabel={null}>
    <Text fontSize="md" fontWeight="600" textDecoration="underline">
      {children}
    </Text>
  </Touchable>
);
