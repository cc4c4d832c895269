/*
 * Draws a discount voucher as a paper ticket, with its value in money on the left and its price in
 * points on the right. The component only displays what it is given: the caller decides whether
 * the voucher is too expensive and which colour lies behind it. Long numbers switch to a more
 * compact layout or a different text, so that both halves keep their equal width. SingleVoucher
 * wraps the same ticket in a width of its own, for places where no grid sets one.
 */
import { useWindowDimensions, View } from 'react-native';
import { DashedLine } from '~/components/kit/DashedLine/DashedLine';
import { Text } from '~/components/kit/Text/Text';
import { translate } from '~/i18n/translate';
import { Icons } from '~/resources/icons/Icons';
import { resolveColor, type ColorValue } from '~/theme/colors';
import { makeStyles, useTheme } from '~/theme/ThemeContext';
import { radius, shadows, space } from '~/theme/tokens';
import { currency } from '~/utils/currency';
import { formatNumber } from '~/utils/numbers';

export interface DiscountVoucher {
  _id: string;
  points: number;
  money: number;
}

interface VoucherProps {
  voucher: DiscountVoucher;
  /** Makes the voucher paler, because the customer has too few points for it. */
  isTooExpensive?: boolean;
  /** The colour behind the voucher, which fills its notches. */
  bgColor?: ColorValue;
}

const MiniVoucher = Icons.points_mini_voucher;
/**
 * Takes the currency symbol from a formatted zero: what stands before the first space, so "R$
 * 0,00" would give "R$". It is worked out once, when the module loads.
 */
const [symbol] = currency(0).split(' ');

/** A voucher as a ticket of two halves: its value in money, and its price in points. */
export function Voucher({ voucher, isTooExpensive = false, bgColor = 'backgroundDefault' }: VoucherProps) {
  const styles = useStyles();
  const theme = useTheme();
  const { client } = theme.colors;
  // Each entry pairs a background with the text colour that belongs to it, so both change
  // together.
  const worth = isTooExpensive ? client.primaryLight : client.primary;
  // The notches are circles painted over the ticket, not real cuts. If bgColor differs from what
  // lies behind the voucher, they show up as dots.
  const hole = { backgroundColor: resolveColor(theme.colors, bgColor) };
  // Counts the characters of the plain number: 100 has three and stays beside the symbol, while
  // 1000 has four and moves below it in a smaller size. A decimal point counts too, so 12.5 is
  // also long.
  const isLong = String(voucher.money).length > 3;
  // The text around the price depends on the unformatted number, so separators don't count: 9999
  // uses points_tag and 10000 uses points_full_tag.
  const price = formatNumber(voucher.points);
  return (
    <View style={styles.voucher}>
      <View style={[styles.half, styles.worth, { backgroundColor: worth.backgroundColor }]}>
        <View style={isLong ? styles.stacked : styles.inline}>
          <Text raw fontSize="xs" fontWeight="600" color={worth.color}>
            {symbol}
          </Text>
          <Text raw fontSize={isLong ? '2xl' : '3xl'} fontWeight="700" color={worth.color}>
            {formatNumber(voucher.money)}
          </Text>
        </View>
        <Text fontWeight="600" color={worth.color} style={styles.smallest}>
          component.voucher.discount_tag
        </Text>
      </View>
      <View style={[styles.half, styles.price]}>
        <DashedLine dir="vertical" style={styles.perforation} />
        <View style={styles.icon}>
          <MiniVoucher size={16} color={client.primaryLight.color} aria-hidden />
        </View>
        <Text fontSize="xs" color="gray.600">
          component.voucher.points_for
        </Text>
        <Text raw fontWeight="700" textAlign="center">
          {translate(
            `component.voucher.${String(voucher.points).length > 4 ? 'points_full_tag' : 'points_tag'}`,
            {
              points: price,
            },
          )}
        </Text>
      </View>
      <View style={[styles.notch, styles.top, hole]} />
      <View style={[styles.notch, styles.bottom, hole]} />
    </View>
  );
}

/** A voucher without others beside it, which can grow with the customer's text size. */
export function SingleVoucher(props: VoucherProps) {
  // The width follows the text size but never falls below 171: a scale of 0.8 still gives 171, and
  // 1.5 gives 256.5. The maxWidth keeps a very large scale inside the parent.
  const { fontScale } = useWindowDimensions();
  return (
    <View style={{ width: 171 * Math.max(1, fontScale), maxWidth: '100%' }}>
      <Voucher {...props} />
    </View>
  );
}

/**
 * Diameter of the notches at the top and bottom. With left at 50%, a margin of minus 7 centres
 * them on the seam between the halves.
 */
const notch = 14;

/**
 * Both halves have flex 1 and so meet in the middle, where the notches sit. Giving them different
 * widths would separate the seam from the notches.
 */
const useStyles = makeStyles(() => ({
  voucher: {
    ...shadows.card,
    flexDirection: 'row',
    minHeight: 85,
    borderRadius: radius.control,
    backgroundColor: '#fff',
  },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  worth: { borderTopLeftRadius: radius.control, borderBottomLeftRadius: radius.control },
  inline: { flexDirection: 'row', alignItems: 'baseline', gap: 3 },
  stacked: { alignItems: 'center' },
  /** Small enough for half a voucher on a narrow phone. */
  smallest: { fontSize: 10, lineHeight: 14 },
  price: { paddingTop: space.t2 },
  perforation: { position: 'absolute', left: -1, top: 0, bottom: 0 },
  icon: { position: 'absolute', top: 7, right: 8 },
  notch: {
    position: 'absolute',
    left: '50%',
    width: notch,
    height: notch,
    marginLeft: -notch / 2,
    borderRadius: notch / 2,
  },
  top: { top: -notch / 2 },
  bottom: { bottom: -notch / 2 - 1 },
}));
