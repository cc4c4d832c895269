/*
 * Draws the voucher that the customer holds, with its store, its expiry date and a button to
 * cancel it. It keeps no state and sends nothing: the press goes to `onCancel`, and the points
 * screen then asks for confirmation.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/kit/Button/Button';
import { Text } from '~/components/kit/Text/Text';
import { translate } from '~/i18n/translate';
import { radius, space } from '~/theme/tokens';
import { dateHelper } from '~/utils/dates';
import { ValueDisclaimer } from './ValueDisclaimer';
import { SingleVoucher, type DiscountVoucher } from './Voucher';

/**
 * Adds what is known only after activation. Each field may be missing or null, so the store's name
 * is read with optional chaining and its line simply stays empty without one.
 */
interface HeldVoucher extends DiscountVoucher {
  activated_at?: string | null;
  expires_at?: string | null;
  unit?: { name?: string | null } | null;
}

/**
 * Shared by the ticket, the voucher and the disclaimer. The latter two get it as `bgColor`, so a
 * change here keeps all three in the same shade.
 */
const ground = '#F9FBF4';

/** The voucher for the next purchase. It replaces the list of vouchers to buy. */
export const ActiveVoucher = ({ voucher, onCancel }: { voucher: HeldVoucher; onCancel: () => void }) => (
  <View style={styles.ticket}>
    <Text role="heading" fontSize="lg" fontWeight="700" textAlign="center">
      screen.points_main.active_voucher.title
    </Text>
    <Text color="gray.600" textAlign="center">
      screen.points_main.active_voucher.subtitle
    </Text>
    <View style={styles.voucher}>
      <SingleVoucher voucher={voucher} bgColor={ground} />
    </View>
    <Text color="gray.600" textAlign="center">
      screen.points_main.active_voucher.store_valid
    </Text>
    <Text raw capitalize fontSize="lg" fontWeight="700" textAlign="center">
      {voucher.unit?.name}
    </Text>
    <Text raw color="gray.600" textAlign="center">
      {translate('screen.points_main.active_voucher.expiration', {
        date: dateHelper.convert(voucher.expires_at),
      })}
    </Text>
    <ValueDisclaimer bgColor={ground} />
    <Button variant="cancel" testID="cancel_voucher_button" onPress={onCancel}>
      screen.points_main.active_voucher.cancel_button
    </Button>
  </View>
);

const styles = StyleSheet.create({
  ticket: {
    marginHorizontal: space.t4,
    padding: space['t7/2'],
    borderWidth: 2,
    borderColor: '#009B10',
    borderRadius: radius.panel,
    backgroundColor: ground,
  },
  voucher: { alignItems: 'center', marginVertical: space.t5 },
});
