import { StyleSheet, View } from 'react-native';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Separator } from '~/components/kit/Separator/Separator';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { mostLists } from '~/rules/shoppingLists';
import { radius, shadows, space } from '~/theme/tokens';

interface AddMoreProps {
  /** How many lists there are. */
  count: number;
  onPress: () => void;
}

/** Stands below the lists and leads to the form for a new one. */
export function AddMoreShoppingList({ count, onPress }: AddMoreProps) {
  const isFull = count >= mostLists;
  const color = isFull ? 'gray.300' : 'gray.800';
  return (
    <>
      {count > 0 && <Separator />}
      <Touchable
        accessibilityLabel={null}
        disabled={isFull}
        onPress={onPress}
        testID="addNewShoppingList"
        style={styles.more}
      >
        <View style={styles.plus}>
          <AwesomeIcon icon="plus" size="lg" color={color} />
        </View>
        <Text fontSize="md" fontWeight="600" color={color}>
          screen.shopping_lists.add_new_shopping_list
        </Text>
      </Touchable>
    </>
  );
}

/** Says above the lists why there can't be more. */
export const LimitReached = ({ count }: { count: number }) =>
  count >= mostLists && (
    <Text fontSize="xs" color="danger.color" my="t2">
      screen.shopping_lists.limit
    </Text>
  );

const styles = StyleSheet.create({
  more: {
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
