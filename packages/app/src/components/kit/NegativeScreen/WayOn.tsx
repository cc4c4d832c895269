import { Text } from '../Text/Text';
import { Touchable, type TouchableProps } from '../Touchable/Touchable';

type WayOnProps = Pick<TouchableProps, 'role' | 'busy' | 'testID' | 'onPress'> & { children: string };

/** Leads a customer on from where there is nothing to show. */
export const WayOn = ({ children, ...press }: WayOnProps) => (
  <Touchable {...press} accessibilityLabel={null}>
    <Text fontSize="md" fontWeight="600" textDecoration="underline">
      {children}
    </Text>
  </Touchable>
);
