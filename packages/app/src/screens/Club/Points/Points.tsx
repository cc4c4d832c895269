import { StyleSheet, View } from 'react-native';
import { Screen } from '~/components/frame/Screen/Screen';
import { List } from '~/components/kit/List/List';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { Shimmer, type Shape } from '~/components/kit/Shimmer/Shimmer';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { space } from '~/theme/tokens';
import { ActiveVoucher } from './components/ActiveVoucher';
import { ConfirmCancelSheet } from './components/ConfirmCancelSheet';
import { PointsHeader } from './components/PointsHeader';
import { ShelfVoucher, type OfferedVoucher } from './components/ShelfVoucher';
import { usePoints } from './usePoints';

/** The customer's points, and the vouchers that they buy. Whoever comes next starts anew. */
export const Points = () => <PointsScreen key={String(useConsumer().isLoggedIn)} />;

type Pair = [OfferedVoucher, OfferedVoucher?];

/** Two to a row, whose cards stand on one line. */
const pairsOf = (vouchers: OfferedVoucher[]) =>
  vouchers.flatMap((voucher, index): Pair[] => (index % 2 ? [] : [[voucher, vouchers[index + 1]]]));

function PointsScreen() {
  const points = usePoints();
  const { balance, activeVoucher, vouchers } = points;
  const renderItem = ({ item }: { item: Pair }) => (
    <View style={styles.row}>
      {item.map(
        (voucher) => voucher && <ShelfVoucher key={voucher._id} voucher={voucher} balance={balance} />,
      )}
      {item.length < 2 || !item[1] ? <View style={styles.gap} /> : null}
    </View>
  );
  return (
    <>
      <Screen noScroll noScrollContentPadding="t0" bgStatusBar="client.primary.backgroundColor">
        <List
          data={activeVoucher ? [] : pairsOf(vouchers)}
          renderItem={renderItem}
          keyExtractor={([voucher]) => voucher._id}
          pinnedHeader={<PointsHeader main balance={balance} />}
          empty={<EmptyShelf {...points} />}
          onRefresh={() => void points.onRefreshScreen()}
          contentContainerStyle={styles.content}
          testID="vouchers"
        />
      </Screen>
      <ConfirmCancelSheet {...points} />
    </>
  );
}

function EmptyShelf(points: ReturnType<typeof usePoints>) {
  if (points.isLoading) return <Shimmer shape={placeholder} />;
  if (points.hasFailed) return <TryAgain onPress={() => void points.onRefreshScreen()} />;
  if (points.activeVoucher) {
    return (
      <ActiveVoucher
        voucher={points.activeVoucher}
        onCancel={() => points.onToggleConfirmCancelSheetOpen(true)}
      />
    );
  }
  return (
    <NegativeScreen
      bg={null}
      iconProps={{ icon: 'ticket', size: '8xl' }}
      title="screen.points_main.empty_list.title"
      subtitle="screen.points_main.empty_list.subtitle"
    />
  );
}

const card = (turn: number): Shape => ({ flex: 1, height: 120, borderRadius: 8, turn });
const placeholder: Shape = {
  gap: space.t5,
  paddingHorizontal: space.t4,
  parts: [0, 2].map((turn) => ({
    flexDirection: 'row',
    gap: space.t4,
    parts: [card(turn), card(turn + 1)],
  })),
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: space.t8 },
  row: { flexDirection: 'row', gap: space.t4, paddingHorizontal: space.t4, marginBottom: space.t5 },
  gap: { flex: 1 },
});
