import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePagination } from '~/client/usePagination';
import { NotLoggedInScreen } from '~/components/account/LoginGuards/NotLoggedInScreen';
import { Screen } from '~/components/frame/Screen/Screen';
import { List } from '~/components/kit/List/List';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { Shimmer } from '~/components/kit/Shimmer/Shimmer';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useWalletBenefitsQuery } from '~/graphql/wallet/walletBenefits';
import { Icons } from '~/resources/icons/Icons';
import { useHeaderColors } from '~/theme/colorScheme';
import { radius, space, touchSize } from '~/theme/tokens';
import { CouponCard, type ECouponsHistoryType } from './components/CouponCard';
import { couponsPlaceholder } from './components/placeholder';
import { ScreenTitle } from './components/ScreenTitle';

const say = (name: string) => `screen.coupons_history.${name}`;
const pageSize = 100;

/** The coupons that the customer has used, and those that ran out. */
export function CouponsHistory() {
  const { backgroundColor } = useHeaderColors();
  return useConsumer().isLoggedIn ? <History /> : <NotLoggedInScreen bgStatusBar={backgroundColor} />;
}

function usePages(type: ECouponsHistoryType) {
  const queryResponse = useWalletBenefitsQuery({
    variables: { page: 1, pageSize, consumed: type === 'consumed', expired: type === 'expired' },
  });
  return usePagination({ queryResponse, pageSize });
}

function History() {
  const [selected, setSelected] = useState<ECouponsHistoryType>('consumed');
  // both from the start: changing the tab keeps nobody waiting
  const lists = { consumed: usePages('consumed'), expired: usePages('expired') };
  const { data, ...pages } = lists[selected];
  return (
    <Screen noScroll noScrollContentPadding="t0" bgStatusBar={useHeaderColors().backgroundColor}>
      <List
        key={selected}
        data={data?.walletBenefits?.items ?? []}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <CouponCard item={item} specialType={selected} />
          </View>
        )}
        keyExtractor={({ id }) => id}
        header={<ScreenTitle title={say('header.title')} subtitle={say('header.subtitle')} />}
        pinnedHeader={<Tabs selected={selected} onSelect={setSelected} />}
        empty={
          pages.isLoading ? (
            <Shimmer shape={couponsPlaceholder} />
          ) : pages.hasFailed ? (
            <TryAgain onPress={() => void pages.onRefetch()} />
          ) : (
            <View style={styles.empty}>
              <NegativeScreen
                internalIconProps={{ source: Icons.coupon_circle, size: 80 }}
                title={say(`empty_list.${selected}.title`)}
                subtitle={say(`empty_list.${selected}.subtitle`)}
              />
            </View>
          )
        }
        isLoadingMore={pages.isLoadingMore}
        hasMoreFailed={pages.hasMoreFailed}
        onEndReached={() => void pages.onFetchMore()}
        onRefresh={() => void pages.onRefetch()}
        isRefreshing={pages.isRefetching}
        contentContainerStyle={styles.content}
        testID="used_coupons"
      />
    </Screen>
  );
}

interface TabsProps {
  selected: ECouponsHistoryType;
  onSelect: (type: ECouponsHistoryType) => void;
}

const Tabs = ({ selected, onSelect }: TabsProps) => (
  <View role="tablist" style={styles.tabs}>
    {(['consumed', 'expired'] as const).map((type) => (
      <Touchable
        key={type}
        role="tab"
        aria-selected={type === selected}
        accessibilityLabel={say(`select.${type}`)}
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
          {say(`select.${type}`)}
        </Text>
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: space.t12 },
  row: { paddingHorizontal: space.t4, paddingTop: space.t4 },
  empty: { margin: space.t4, borderRadius: radius.panel, overflow: 'hidden' },
  tabs: { flexDirection: 'row', backgroundColor: '#fff' },
  tab: {
    flex: 1,
    minHeight: touchSize,
    justifyContent: 'center',
    paddingHorizontal: space.t1,
    borderBottomWidth: 3,
  },
});
