import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import type { Group } from '~/components/store/PlacePicker/groups';

/** A state or a city with the number of its units. */
export const GroupItem = ({ name, count, onPress }: Group & { onPress: () => void }) => (
  <Touchable accessibilityLabel={null} hitSlop={0} py="t7/2" alignItems="flex-start" onPress={onPress}>
    <Text raw fontSize="lg" fontWeight="600">
      {name}
    </Text>
    <Container mt="t1" px="t3" py="t1/2" borderRadius={999} bg="client.secondaryLight.backgroundColor">
      <Text raw fontWeight="500" color="client.secondaryLight.color">
        {`${count} Loja${count > 1 ? 's' : ''}`}
      </Text>
    </Container>
  </Touchable>
);
