/*
 * Puts a voucher above a button that leads to its activation. The balance decides whether the
 * voucher looks pale and whether the button can be pressed, and the press passes through
 * useLoggedinAction before the route opens.
 */
import { View } from 'react-native';
import { useLoggedinAction } from '~/components/account/LoginGuards/useLoggedinAction';
import { Button } from '~/components/kit/Button/Button';
import { translate } from '~/i18n/translate';
import { useRouter } from '~/navigation/useRouter';
import type { GlobalPoints } from '../useGlobalPoints';
import { Voucher, type DiscountVoucher } from './Voucher';

export interface OfferedVoucher extends DiscountVoucher {
  expires_at?: string | null;
}

interface VoucherCardProps {
  voucher: OfferedVoucher;
  balance: GlobalPoints;
}

/** A voucher with the button to buy it. */
export function VoucherCard({ voucher, balance: { isLoggedIn, points } }: VoucherCardProps) {
  const { push } = useRouter();
  // a balance that is loading or has failed is not 0
  const isUnknown = isLoggedIn && points === undefined;
  // A total equal to the price is enough: 500 points buy a voucher for 500, and 499 don't. Without
  // a login this is false, so the button stays enabled and the press can reach the login guard.
  const isTooExpensive = isLoggedIn && !isUnknown && (points?.total ?? 0) < voucher.points;
  // The route carries the numbers as strings, and useVoucherActivation turns them back into
  // numbers.
  const onActivate = useLoggedinAction(() =>
    push('/voucher_activation', {
      query: {
        id: voucher._id,
        points: String(voucher.points),
        money: String(voucher.money),
        expiration: voucher.expires_at,
      },
    }),
  );
  // An unknown balance disables the button too, but keeps the normal label, as nothing says yet
  // that the points are too few.
  const label = translate(`component.voucher.activate_button${isTooExpensive ? '_disabled' : ''}`);
  return (
    <View style={cell}>
      <Voucher voucher={voucher} isTooExpensive={isTooExpensive} />
      <Button
        size="xs"
        variant="primary"
        mt="t2"
        disabled={isTooExpensive || isUnknown}
        about={translate('component.voucher.points_tag', { points: voucher.points })}
        testID="activate_voucher"
        onPress={() => onActivate()}
      >
        {label}
      </Button>
    </View>
  );
}

const cell = { flex: 1 } as const;
