/*
 * Shows a customer's addresses as a scrolling radio group, with a last row for adding another.
 * Props that the list doesn't use itself, such as the selected id and the press handlers, go on
 * unchanged to each `AddressItem`. When adding is not allowed, a notice above the list takes the
 * place of that row, provided there are addresses.
 */
import { useWindowDimensions } from 'react-native';
import type { ConsumerAddress } from '~/graphql/consumer/me';
import { AddressItem, type AddressItemProps } from '../AddressItem/AddressItem';
import { ScrollView } from '~/components/kit/BottomSheet/scrolling';
import { ListItem } from '~/components/kit/ListItem/ListItem';
import { RoundedIcon } from '~/components/kit/RoundedIcon/RoundedIcon';
import { ShimmerList } from '~/components/kit/ShimmerList/ShimmerList';
import { Text, textOf } from '~/components/kit/Text/Text';

interface AddressListProps extends Omit<AddressItemProps, 'data' | 'type'> {
  data: readonly ConsumerAddress[];
  /** Whether `data` has loaded. */
  isFetched: boolean;
  /**
   * Leaves out "icon", whose rows aren't radio buttons and so wouldn't fit the radio group.
   */
  type: 'list' | 'bottomSheet';
  /** False if the customer has as many addresses as allowed. */
  showAddNew?: boolean;
  onAddNew: () => void;
  /** Keeps the list within half of the window's height. */
  halfScreenHeigth?: boolean;
}

/** A customer's addresses, and a row that adds another. */
export function AddressList({
  data,
  isFetched,
  showAddNew = true,
  onAddNew,
  halfScreenHeigth = false,
  ...item
}: AddressListProps) {
  // The hook renders again when the window changes, so the limit follows a rotation: a height of
  // 800 allows 400.
  const { height } = useWindowDimensions();
  return (
    <ShimmerList visible={isFetched}>
      {!showAddNew && data.length > 0 && (
        <Text color="danger.color" mb="t2">
          component.address_list.max_address_limit
        </Text>
      )}
      <ScrollView
        showsVerticalScrollIndicator={false}
        role="radiogroup"
        aria-label={textOf('screen.cart.select_address')}
        style={halfScreenHeigth && { maxHeight: height / 2 }}
      >
        {data.map((address) => (
          <AddressItem key={address.id} {...item} data={address} />
        ))}
        {showAddNew && (
          <ListItem
            PrefixComponent={Plus}
            title="screen.cart.add_new_address"
            titleProps={{ fontSize: 'md' }}
            testID="accessibility.component.address_list.add_new_address"
            onPress={onAddNew}
          />
        )}
      </ScrollView>
    </ShimmerList>
  );
}

/**
 * Defined outside the component so that its identity stays the same; a function made during render
 * would be mounted anew each time.
 */
const Plus = () => <RoundedIcon name="plus" containerSize={24} iconSize="sm" />;
