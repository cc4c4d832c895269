/*
 * Shows the total saved as a large figure under an arch of coins, with the number of purchases and
 * the date of the last update below. Without a total the figure turns grey and the arch empty. The
 * figure's size depends on its length and on the phone's text size.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '~/components/kit/Text/Text';
import type { Economizometer } from '~/graphql/savings/economizometer';
import { CoinArch } from '~/resources/illustrations/CoinArch';
import { space } from '~/theme/tokens';
import { currency } from '~/utils/currency';
import { dateHelper } from '~/utils/dates';

/** The font size: smaller for long amounts and for large text, so that they don't cover the coins. */
function sizeOf(amount: string, fontScale: number) {
  // Larger text counts as more characters. "1.234,56" has 8 and gets 6xl; at a font scale of 1.2
  // it counts as 9.6 and gets 5xl, and at 1.5 as 12 and gets 4xl.
  const length = amount.length * fontScale;
  if (length > 11) return '4xl';
  return length > 8 ? '5xl' : '6xl';
}

/** All that a member has saved so far, and in how many purchases. */
export function PurchasesDetails({ summary }: { summary?: Economizometer | null }) {
  // Without a summary all three are undefined, which gives the grey figure and no band.
  const { total_discount: total, num_purchases: purchases, last_update: updatedAt } = summary ?? {};
  const date = dateHelper.formatInstant(updatedAt);
  const color = total ? 'success.color' : 'gray.800';
  // The symbol is set smaller than the figure, so the two are split at the space that `currency`
  // puts between them. Without that space `amount` would be undefined, and sizeOf would fail on
  // its length.
  const [symbol, amount] = currency(total).split(' ');
  return (
    <View style={styles.ground}>
      <View style={styles.meter}>
        <CoinArch isEmpty={!total} />
        <Text fontSize="xs" fontWeight="600" style={styles.capitals}>
          screen.economizer.header.total_saved
        </Text>
        <View style={styles.total}>
          <Text raw fontSize="2xl" color={color}>
            {symbol}
          </Text>
          <Text
            raw
            fontSize={sizeOf(amount, useWindowDimensions().fontScale)}
            fontWeight="700"
            letterSpacing={-2}
            color={color}
          >
            {amount}
          </Text>
        </View>
      </View>
      {purchases && date ? (
        <View style={styles.band}>
          <View style={styles.rule} />
          <Text fontSize="xs" fontWeight="600" i18nProps={{ purchases, date }} style={styles.capitals}>
            screen.economizer.purchases_with_date
          </Text>
          <View style={styles.rule} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * The two rules share the width that the band's text leaves, which keeps the text in the middle.
 */
const styles = StyleSheet.create({
  ground: { paddingBottom: space.t4, overflow: 'hidden', backgroundColor: '#fff' },
  meter: { alignItems: 'center', minHeight: 142, paddingTop: 46 },
  capitals: { letterSpacing: 0.4 },
  total: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'center',
    columnGap: space['t3/2'],
  },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.t3,
    marginTop: space.t3,
    marginHorizontal: space.t4,
  },
  rule: { flex: 1, height: 1, backgroundColor: '#CBD5E0' },
});
