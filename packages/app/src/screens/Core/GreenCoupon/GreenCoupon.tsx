/*
 * Shows the common savings, a month selector and the receipts of the chosen month in one list, to
 * logged-in customers only. The savings and the receipts come from two independent queries, so
 * each part loads, fails and recovers by itself, except when both have failed and one button
 * stands for both. A change of month goes to the receipts hook, which empties the list until the
 * new month has been loaded, and reaching the end of the list asks it for the next page.
 */
import { StyleSheet, View } from 'react-native';
import { NotLoggedInScreen } from '~/components/account/LoginGuards/NotLoggedInScreen';
import { Screen } from '~/components/frame/Screen/Screen';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { List } from '~/components/kit/List/List';
import { Separator } from '~/components/kit/Separator/Separator';
import { Shimmer, type Shape } from '~/components/kit/Shimmer/Shimmer';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { WhenLoaded } from '~/components/kit/WhenLoaded/WhenLoaded';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { openAddress } from '~/platform/openAddress';
import { isPage } from '~/platform/outsideAddress';
import { pageValue } from '~/theme/pageValue';
import { space } from '~/theme/tokens';
import { dateHelper } from '~/utils/dates';
import { masks } from '~/utils/masks';
import { Achievements } from './components/Achievements';
import { MonthSelector } from './components/MonthSelector';
import { useAchievements } from './useAchievements';
import { useGreenCoupons, type GreenReceipt } from './useGreenCoupons';

/**
 * Shared by the logged-in and the logged-out screen, so that the status bar keeps its color when
 * one replaces the other.
 */
const statusBar = { bgStatusBar: 'client.primary.backgroundColor' } as const;

/** What paperless receipts have saved, and the customer's own receipts. */
export const GreenCoupon = () =>
  // unmounted at the logout, so that the next customer sees nothing of the last one's
  useConsumer().isLoggedIn ? <Receipts /> : <NotLoggedInScreen {...statusBar} />;

/**
 * Kept outside the component, so that the list gets the same function at every render.
 */
const renderItem = ({ item }: { item: GreenReceipt }) => <Coupon receipt={item} />;

/**
 * The savings, the month and the count are the list's header, so they scroll away with the
 * receipts and stay above the empty state.
 */
function Receipts() {
  const achievements = useAchievements();
  const { coupons, month, onChangeDate, ...pages } = useGreenCoupons();
  // If only one query has failed, its own part offers the retry: the savings in the header, or the
  // receipts in the empty list.
  const hasNothing = achievements.hasFailed && pages.hasFailed;
  // With both failed the header is gone, so this button must reload the savings too. If only the
  // receipts failed, the savings are left as they are.
  const tryAgain = () => {
    if (hasNothing) achievements.onTryAgain();
    void pages.onRefetch();
  };
  // The count is that of the receipts loaded so far, so it grows with each page. The index in the
  // key keeps two receipts with the same `key` apart.
  return (
    <Screen {...statusBar} noScroll noScrollContentPadding="t0" backgroundColor="white">
      <List
        data={coupons}
        renderItem={renderItem}
        keyExtractor={({ key }, index) => `${key}-${index}`}
        header={
          hasNothing ? null : (
            <>
              <Achievements {...achievements} />
              <MonthSelector month={month} onChange={onChangeDate} disabled={achievements.hasNoReceipts} />
              {coupons.length > 0 && (
                <Text color="gray.600" i18nProps={{ count: coupons.length }} px="t4" pb="t2">
                  screen.green_coupon.coupons
                </Text>
              )}
            </>
          )
        }
        empty={
          <WhenLoaded {...pages} onRefetch={tryAgain} placeholder={<Shimmer shape={placeholder} />}>
            <Text fontSize="md" textAlign="center" p="t6">
              screen.green_coupon.no_coupons
            </Text>
          </WhenLoaded>
        }
        onEndReached={() => void pages.onFetchMore()}
        isLoadingMore={pages.isLoadingMore}
        hasMoreFailed={pages.hasMoreFailed}
        contentContainerStyle={styles.content}
        testID="greenCoupons"
      />
    </Screen>
  );
}

/** A receipt. A press opens its document, if it has one. */
function Coupon({ receipt: { issueDate, totalValue, url } }: { receipt: GreenReceipt }) {
  // A receipt without a page to open still shows its date and value, but isn't announced as a link
  // and can't be pressed.
  const hasDocument = isPage(url);
  return (
    <View style={styles.receipt}>
      <Separator />
      <Touchable
        role={hasDocument ? 'link' : undefined}
        accessibilityLabel={null}
        hitSlop={0}
        disabled={!hasDocument}
        onPress={() => void openAddress(url)}
        style={styles.row}
      >
        <View style={styles.facts}>
          <Text raw fontSize="md">
            {dateHelper.convert(issueDate)}
          </Text>
          <Text raw fontSize="md" fontWeight="700">
            {masks.currency(totalValue)}
          </Text>
        </View>
        <AwesomeIcon icon="chevron-right" size="sm" color="gray.600" />
      </Touchable>
    </View>
  );
}

/**
 * Nearly as high as a real row, which has a minimum of 56, so that little moves when the receipts
 * replace it.
 */
const row: Shape = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  height: 57,
  parts: [
    { width: 90, height: 18 },
    { width: 80, height: 18, turn: 1 },
  ],
};
/**
 * The twenty entries are one and the same `row` object, so a change to it would show in all of
 * them.
 */
const placeholder: Shape = { paddingHorizontal: space.t4, parts: Array.from({ length: 20 }, () => row) };

/**
 * `flexGrow` lets the content fill the list even when there are few receipts. `flexWrap` in
 * `facts` moves the value below the date when large letters leave no room beside it.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: pageValue('--list-inset', 0), paddingBottom: space.t8 },
  receipt: { paddingHorizontal: space.t4 },
  facts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: space.t2,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.t3, minHeight: 56 },
});
