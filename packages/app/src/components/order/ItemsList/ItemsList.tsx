/*
 * Shows a purchase's items in a card, with placeholders while loading, a toggle for long lists and
 * an optional subtotal. The rows pass through a filter, then the limit, then `Item`, which turns
 * each one into texts. The subtotal comes from the caller and isn't added up from the rows.
 */
import { Fragment, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '~/components/kit/Card/Card';
import { FoldToggle } from '~/components/kit/FoldToggle/FoldToggle';
import { Separator } from '~/components/kit/Separator/Separator';
import { Text } from '~/components/kit/Text/Text';
import type { CartItem } from '~/rules/product';
import { space } from '~/theme/tokens';
import { currency } from '~/utils/currency';
import { Item } from './Item';
import type { OrderItem } from './listedItem';
import { ShimmerCartItems } from './ShimmerCartItems';

interface ItemsListProps {
  isLoading?: boolean;
  itemsList?: readonly (CartItem | OrderItem)[] | null;
  /** How many rows show until the customer asks for all of them. */
  itemsLimit?: number;
  /**
   * Null and zero both hide the subtotal row, and the children with it.
   */
  subTotal?: number | null;
  /** Shown below the subtotal, and only with it. */
  children?: ReactNode;
}

/** A card with the products of a purchase, for the checkout's last step and for an order's details. */
export function ItemsList({ isLoading = false, itemsList, itemsLimit, subTotal, children }: ItemsListProps) {
  // Kept here, above the placeholders, so an opened list is still open after it has loaded again.
  const [isExpanded, setExpanded] = useState(false);
  // Items whose product is null are dropped before counting, so they neither take up a place
  // within the limit nor bring up the toggle. A null list becomes an empty one.
  const items = itemsList?.filter(({ product }) => product) ?? [];
  // Strictly more than the limit: with a limit of 3, seven items show three and a toggle, while
  // three items show no toggle. Without a limit, every row shows.
  const isLong = itemsLimit !== undefined && items.length > itemsLimit;
  const shown = isLong && !isExpanded ? items.slice(0, itemsLimit) : items;
  return (
    <Card pb="t1">
      <Text role="heading" fontSize="md" fontWeight="600">
        component.items_list.title
      </Text>
      <ShimmerCartItems visible={!isLoading}>
        {shown.map((item, index) => (
          <Fragment key={item.id}>
            {index > 0 && <Separator />}
            <Item item={item} />
          </Fragment>
        ))}
        {isLong && (
          <>
            <Separator />
            <FoldToggle
              label={`component.items_list.show_${isExpanded ? 'less' : 'all'}_button`}
              isOpen={isExpanded}
              onPress={() => setExpanded(!isExpanded)}
            />
          </>
        )}
        {subTotal ? (
          <>
            <Separator />
            <View style={styles.subTotal}>
              <Text fontSize="md" fontWeight="600" flexShrink={1}>
                component.items_list.sub_total_label
              </Text>
              <Text raw fontSize="md" fontWeight="600" flexShrink={0}>
                {currency(subTotal)}
              </Text>
            </View>
            {children ? <View style={styles.children}>{children}</View> : null}
          </>
        ) : null}
      </ShimmerCartItems>
    </Card>
  );
}

const styles = StyleSheet.create({
  children: { paddingBottom: space.t3 },
  subTotal: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: space.t2,
    paddingVertical: space.t3,
  },
});
