/*
 * Shows used and expired coupons under two tabs. `History` keeps the selected tab and two paged
 * queries, one for each type; the tab merely picks whose data and paging go to `CouponsList`. The
 * same type also picks the texts for an empty list and the look of the cards.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePagination } from '~/client/usePagination';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { useWalletBenefitsQuery } from '~/graphql/wallet/walletBenefits';
import { textsIn } from '~/i18n/textsIn';
import { Icons } from '~/resources/icons/Icons';
import { space, touchSize } from '~/theme/tokens';
import { CouponCard, type ECouponsHistoryType } from './components/CouponCard';
import { CouponsList } from './components/CouponsList';
import { MembersOnly } from './components/MembersOnly';
import { ScreenTitle } from './components/ScreenTitle';

const texts = textsIn('screen.coupons_history');
const pageSize = 100;

/** The coupons that the customer has used, and those that have expired. */
export const CouponsHistory = () => (
  <MembersOnly>
    <History />
  </MembersOnly>
);

/**
 * Exactly one of the two flags is true: `consumed` asks for consumed true and expired false, and
 * `expired` the reverse.
 */
function usePages(type: ECouponsHistoryType) {
  const queryResponse = useWalletBenefitsQuery({
    variables: { page: 1, pageSize, consumed: type === 'consumed', expired: type === 'expired' },
  });
  // Takes the same `pageSize` as the query, because the two must agree on how long a page is.
  return usePagination({ queryResponse, pageSize });
}

function History() {
  const [selected, setSelected] = useState<ECouponsHistoryType>('consumed');
  // both lists load at once, so that nobody waits when changing the tab
  const lists = { consumed: usePages('consumed'), expired: usePages('expired') };
  const { data, ...pages } = lists[selected];
  // The key mounts a new list for each tab, so the scroll position of one doesn't carry over to
  // the other. Until the first answer arrives the data is an empty array.
  return (
    <CouponsList
      key={selected}
      pages={pages}
      data={data?.walletBenefits?.items ?? []}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <CouponCard item={item} specialType={selected} />
        </View>
      )}
      keyExtractor={({ id }) => id}
      header={<ScreenTitle title={texts('header.title')} subtitle={texts('header.subtitle')} />}
      pinnedHeader={<Tabs selected={selected} onSelect={setSelected} />}
      none={{
        picture: Icons.coupon_circle,
        title: texts(`empty_list.${selected}.title`),
        subtitle: texts(`empty_list.${selected}.subtitle`),
      }}
    />
  );
}

interface TabsProps {
  selected: ECouponsHistoryType;
  onSelect: (type: ECouponsHistoryType) => void;
}

/**
 * Holds no state of its own: a press reports the type to `History`, which passes the new selection
 * back down. `aria-selected` tells a screen reader what the colors tell the eye.
 */
const Tabs = ({ selected, onSelect }: TabsProps) => (
  <View role="tablist" style={styles.tabs}>
    {(['consumed', 'expired'] as const).map((type) => (
      <Touchable
        key={type}
        role="tab"
        aria-selected={type === selected}
        accessibilityLabel={texts(`select.${type}`)}
        hitSlop={0}
        borderBottomColor={type === selected ? 'client.secondary.backgroundColor' : 'transparent'}
        onPress={() => onSelect(type)}
        style={styles.tab}
      >
        <Text
          fontSize="xs"
          fontWeight="600"
          textAlign="center"
          color={type === selected ? 'gray.800' : 'gray.600'}
        >
          {texts(`select.${type}`)}
        </Text>
      </Touchable>
    ))}
  </View>
);

/**
 * Both tabs have the 3-wide bottom border, transparent on the one not selected, so the labels
 * don't shift when the selection changes.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: space.t4, paddingTop: space.t4 },
  tabs: { flexDirection: 'row', backgroundColor: '#fff' },
  tab: {
    flex: 1,
    minHeight: touchSize,
    justifyContent: 'center',
    paddingHorizontal: space.t1,
    borderBottomWidth: 3,
  },
});
