/*
 * Shows the balance in the header and below it either the vouchers on offer or the one that is
 * active. `usePoints` supplies the data and the actions, and the list gets rows of one or two
 * cards. Whatever isn't a row goes through the list's `empty` slot: loading, failure, the active
 * voucher and the message that there are none. Cancelling takes two steps, as the button on the
 * active voucher merely opens `ConfirmCancelSheet`.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Screen } from '~/components/frame/Screen/Screen';
import { List } from '~/components/kit/List/List';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { Shimmer, type Shape } from '~/components/kit/Shimmer/Shimmer';
import { WhenLoaded } from '~/components/kit/WhenLoaded/WhenLoaded';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { space } from '~/theme/tokens';
import { ActiveVoucher } from './components/ActiveVoucher';
import { ConfirmCancelSheet } from './components/ConfirmCancelSheet';
import { PointsHeader } from './components/PointsHeader';
import { VoucherCard, type OfferedVoucher } from './components/VoucherCard';
import { useHeaderPlace } from '~/hooks/useHeaderPlace';
import { usePoints } from './usePoints';

/** The customer's points, and the vouchers that they buy. The key starts the screen anew after a login or logout. */
export const Points = () => <PointsScreen key={String(useConsumer().isLoggedIn)} />;

/**
 * Cuts the vouchers into rows, starting one at every index divisible by `columns`. Five vouchers
 * in two columns start rows at 0, 2 and 4, and the last row holds a single voucher, because
 * `slice` stops at the end of the array.
 */
const rowsOf = (vouchers: OfferedVoucher[], columns: number) =>
  vouchers.flatMap((_, index) => (index % columns ? [] : [vouchers.slice(index, index + columns)]));

/** The width in pixels from which the texts of two vouchers fit side by side. */
const twoColumnsWidth = 350;

function PointsScreen() {
  const points = usePoints();
  const { balance, activeVoucher, vouchers } = points;
  const header = useHeaderPlace(<PointsHeader main balance={balance} />);
  const { width, fontScale } = useWindowDimensions();
  // Dividing by the font scale makes enlarged text count as a narrower screen: 390 pixels at scale
  // 1 give two columns, but at scale 1.3 they count as 300 and give one.
  const columns = width / fontScale < twoColumnsWidth ? 1 : 2;
  // The empty view fills the second place of an incomplete row, so that a lone card keeps its half
  // width instead of stretching.
  const renderItem = ({ item }: { item: OfferedVoucher[] }) => (
    <View style={styles.row}>
      {item.map((voucher) => (
        <VoucherCard key={voucher._id} voucher={voucher} balance={balance} />
      ))}
      {item.length < columns && <View style={styles.gap} />}
    </View>
  );
  // Rows are made only when `activeVoucher` is exactly null. An undefined value gives an empty
  // list too, so no vouchers are offered before it is clear that none is active. `onRefetch` has
  // to follow the spread of `points` to take precedence over a property of the same name.
  return (
    <>
      <Screen noScroll noScrollContentPadding="t0" bgStatusBar="client.primary.backgroundColor">
        <List
          data={activeVoucher === null ? rowsOf(vouchers, columns) : []}
          renderItem={renderItem}
          keyExtractor={([voucher]) => voucher._id}
          {...header}
          empty={
            <WhenLoaded
              {...points}
              onRefetch={points.onRefreshScreen}
              placeholder={<Shimmer shape={placeholder} />}
            >
              {activeVoucher ? (
                <ActiveVoucher
                  voucher={activeVoucher}
                  onCancel={() => points.onToggleConfirmCancelSheetOpen(true)}
                />
              ) : (
                <NegativeScreen
                  bg={null}
                  iconProps={{ icon: 'ticket', size: '8xl' }}
                  title="screen.points_main.empty_list.title"
                  subtitle="screen.points_main.empty_list.subtitle"
                />
              )}
            </WhenLoaded>
          }
          onRefresh={() => void points.onRefreshScreen()}
          contentContainerStyle={styles.content}
          testID="vouchers"
        />
      </Screen>
      <ConfirmCancelSheet {...points} />
    </>
  );
}

const card = (turn: number): Shape => ({ flex: 1, height: 120, borderRadius: 8, turn });
/**
 * Two rows of two cards, with the turns 0 and 1 in the first and 2 and 3 in the second.
 */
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
