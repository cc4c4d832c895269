/*
 * Lists the customer's coupons in one flat list, where the code entry, the section titles and the
 * coupons are all rows. `useCouponWallet` supplies the items, the total and the paging; `rowsOf`
 * turns the items into rows, and `keyOf` and `renderItem` tell the kinds of row apart. Separately,
 * `useHistoryLink` puts a link to the history into the navigation header.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useHeaderPlace } from '~/hooks/useHeaderPlace';
import { useIsCramped } from '~/hooks/useIsCramped';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { useNavigation } from '~/navigation/library';
import { useNavigator } from '~/navigation/useNavigator';
import { Icons } from '~/resources/icons/Icons';
import { defaultColors } from '~/theme/colors';
import { useHeaderColors } from '~/theme/colorScheme';
import { space } from '~/theme/tokens';
import { CouponCard, type WalletBenefit } from './components/CouponCard';
import { CouponsList } from './components/CouponsList';
import { MembersOnly } from './components/MembersOnly';
import { ScreenTitle } from './components/ScreenTitle';
import { TypeCode } from './components/TypeCode';
import { useCouponWallet } from './useCouponWallet';

const texts = textsIn('screen.coupons_wallet');

/** The customer's coupons: the active one, and the others that they can activate. */
export function CouponWallet() {
  // Called outside `MembersOnly`, so the header also follows a login or logout while `Wallet`
  // isn't shown.
  useHistoryLink(useConsumer().isLoggedIn);
  return (
    <MembersOnly>
      <Wallet />
    </MembersOnly>
  );
}

function useHistoryLink(isShown: boolean) {
  const navigation = useNavigation();
  const { navigate } = useNavigator();
  const { color } = useHeaderColors();
  const isCramped = useIsCramped();
  // A layout effect sets the header before the screen is painted, so the link doesn't pop in a
  // moment later. The options outlive a render, so everything that the link depends on is in the
  // dependencies; without `isShown` there, the link would stay after a logout.
  useLayoutEffect(() => {
    const open = () => navigate('coupons_history');
    navigation.setOptions({
      headerRight: () =>
        isShown && (
          <Touchable
            role="link"
            accessibilityLabel={isCramped ? texts('header_right') : null}
            onPress={open}
            style={styles.history}
          >
            {isCramped ? (
              <AwesomeIcon icon="clock" type="regular" size="xl" color={color} />
            ) : (
              <Text fontSize="md" color={color}>
                {texts('header_right')}
              </Text>
            )}
          </Touchable>
        ),
    });
  }, [navigation, navigate, isShown, color, isCramped]);
}

/** The row for entering a code, a section's title, or a coupon. */
type Row = 'code' | { title: string } | WalletBenefit;

/**
 * A section without coupons gets no title, and within a section the coupons keep the order they
 * came in.
 */
function rowsOf(items: readonly WalletBenefit[], records: number): Row[] {
  const active = items.filter((coupon) => coupon.active);
  const others = items.filter((coupon) => !coupon.active);
  // Counts from the total, not from the loaded items: with 12 records and one active coupon the
  // title says 11, even if fewer are loaded so far. Without an active coupon it says 12.
  const count = records - Math.min(1, active.length);
  return [
    'code',
    ...(active.length ? [{ title: translate(texts('section_title.active_coupon')) }, ...active] : []),
    ...(others.length
      ? [{ title: translate(texts('section_title.available_coupon'), { count }) }, ...others]
      : []),
  ];
}

/**
 * Coupons are told from titles by the absence of a `title` field, here and in `renderItem`; a
 * coupon with such a field would be drawn as a section title.
 */
function keyOf(row: Row) {
  if (row === 'code') return row;
  return 'title' in row ? row.title : row.id;
}

/**
 * Defined outside the component, so the list gets the same function on every render.
 */
const renderItem = ({ item: row }: { item: Row }) => {
  if (row === 'code') return <TypeCode />;
  return (
    <View style={styles.row}>
      {'title' in row ? <SectionTitle>{row.title}</SectionTitle> : <CouponCard item={row} />}
    </View>
  );
};

function Wallet() {
  const { items, records, ...pages } = useCouponWallet();
  const title = useHeaderPlace(
    <ScreenTitle title={texts('header.title')} subtitle={texts('header.subtitle')} />,
  );
  // `rowsOf` returns at least the code row, so an empty wallet passes `[]` instead to make the
  // list really empty. The code entry is then handed over through `first`, next to the texts for
  // `none`.
  return (
    <CouponsList
      pages={pages}
      data={items.length ? rowsOf(items, records) : []}
      renderItem={renderItem}
      keyExtractor={keyOf}
      {...title}
      first={<TypeCode />}
      none={{
        picture: Icons.coupons_plus,
        title: texts('empty_list.title'),
        subtitle: texts('empty_list.subtitle'),
      }}
    />
  );
}

const SectionTitle = ({ children }: { children: string }) => (
  <View style={styles.section}>
    <View style={styles.line} />
    <Text raw role="heading" fontSize="xs" fontWeight="600" letterSpacing={0.4}>
      {children}
    </Text>
    <View style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  history: { minHeight: 44, justifyContent: 'center', paddingRight: space.t1 },
  row: { paddingHorizontal: space.t4, paddingTop: space.t4 },
  section: { flexDirection: 'row', alignItems: 'center', gap: space.t3, paddingTop: space.t1 },
  line: { flex: 1, height: 1, backgroundColor: defaultColors.gray[300] },
});
