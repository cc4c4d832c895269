/*
 * Draws one purchase as a card that opens its details: the day, the store with the amount paid,
 * and the amount saved. The amount's length and the phone's text size decide the font and the
 * width reserved for it, because the three blocks share a row that wraps when they don't fit.
 */
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { ptBR } from 'date-fns/locale/pt-BR';
import { useWindowDimensions, View } from 'react-native';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import type { Economizometer } from '~/graphql/savings/economizometer';
import { useIsCramped } from '~/hooks/useIsCramped';
import { useLink } from '~/navigation/useLink';
import { useNavigator } from '~/navigation/useNavigator';
import { amountWidth } from '~/theme/amountWidth';
import { restOfRow } from '~/theme/restOfRow';
import { makeStyles } from '~/theme/ThemeContext';
import { fontSizes, radius, shadows, space } from '~/theme/tokens';
import { currency } from '~/utils/currency';
import { dateHelper } from '~/utils/dates';

/**
 * Taken from the query's own type, without null, so that a change to the query's fields shows up
 * here as a type error.
 */
export type EconomizerPurchase = NonNullable<Economizometer['purchases']>[number];

/** "QUI" and "24.12": the day as the gateway writes it, whatever the phone's time zone. */
function dayOf(date?: string | null): string[] {
  // A missing date becomes a text that doesn't parse, and the empty array then leaves both weekday
  // and day undefined: the card shows no day instead of failing.
  const day = dateHelper.parseDate(date ?? '');
  // The pattern's single space is where the text is split: 18 December 2026 gives "SEX 18.12",
  // then "SEX" and "18.12".
  return isValid(day) ? format(day, 'EEEEEE dd.MM', { locale: ptBR }).toUpperCase().split(' ') : [];
}

/** A purchase, with what the customer has saved. */
export function EconomizerItem({ item }: { item: EconomizerPurchase }) {
  const { purchase_id: id, date, unit, total_spend: paid, total_discount: saved } = item;
  const styles = useStyles();
  const { navigate } = useNavigator();
  const [weekday, day] = dayOf(date);
  // Less than a cent counts as nothing saved. With 0.004 the box stays grey and shows a plain
  // zero, instead of a green box around R$ 0,00.
  const hasSaved = (saved ?? 0) >= 0.01;
  const color = hasSaved ? 'success.color' : 'gray.600';
  const amount = currency(paid);
  // on a narrow phone, two amounts from R$ 10.000 on need smaller figures
  const isTight = useIsCramped(390) && amount.length > 'R$ 9.999,90'.length;
  // "R$ 9.999,90" has 11 characters and keeps the large size; "R$ 10.000,00" has 12 and gets the
  // smaller one if the phone is narrow, too.
  const size = isTight ? 'md' : 'lg';
  // The width is scaled because the phone enlarges the text: 100 at a font scale of 1.5 needs 150.
  // It is used only for amounts longer than the 9 characters of "R$ 999,90"; shorter ones get a
  // fixed 90. The hook is called here in either case, as hooks must be.
  const longWidth = amountWidth(amount, fontSizes[size]) * useWindowDimensions().fontScale;
  return (
    <Touchable
      {...useLink('economizer_details', { id })}
      role="link"
      accessibilityLabel={null}
      hitSlop={0}
      onPress={() => navigate('economizer_details', { id })}
      style={styles.card}
    >
      <View style={styles.date}>
        <Text raw color="gray.600">
          {weekday}
        </Text>
        <Text raw fontSize="md" fontWeight="600">
          {day}
        </Text>
      </View>
      <View style={restOfRow(amount.length > 'R$ 999,90'.length ? longWidth : 90)}>
        <Text raw color="gray.600" numberOfLines={2}>
          {unit?.name}
        </Text>
        <Text raw fontSize={size} fontWeight="500">
          {amount}
        </Text>
      </View>
      <View style={[styles.saving, hasSaved && styles.saved]}>
        <Text fontSize="xs" fontWeight="500" color={color}>
          screen.economizer.purchase_discount_label
        </Text>
        <View style={styles.amount}>
          <AwesomeIcon icon="coins" size="sm" color={color} />
          <Text raw fontSize={isTight ? 'sm' : 'md'} fontWeight={hasSaved ? '700' : '500'} color={color}>
            {currency(hasSaved ? saved : 0)}
          </Text>
        </View>
      </View>
    </Touchable>
  );
}

/**
 * The card's `minHeight` and the 122 of `saving` are repeated in the placeholder of the Economizer
 * screen. They are minimums, so larger text can still make the card grow.
 */
const useStyles = makeStyles(({ colors }) => ({
  card: {
    ...shadows.card,
    flexDirection: 'row',
    // large text needs further lines
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: space.t3,
    minHeight: 84,
    padding: space.t3,
    marginTop: space.t3,
    marginHorizontal: space.t4,
    borderRadius: radius.card,
    backgroundColor: colors.white,
  },
  date: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    minWidth: 50,
    borderRightWidth: 1,
    borderRightColor: colors.gray[200],
  },
  saving: {
    minWidth: 122,
    paddingVertical: space.t2,
    paddingHorizontal: space['t5/2'],
    borderRadius: radius.control,
    backgroundColor: colors.gray[50],
  },
  saved: { backgroundColor: colors.success.backgroundColor },
  amount: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space['t3/2'],
    marginTop: space['t1/2'],
  },
}));
