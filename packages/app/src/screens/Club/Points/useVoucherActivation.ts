/*
 * Runs the screen that activates a voucher for a chosen store. The voucher comes from the route's
 * query, the store starts as the customer's favourite, and the confirmation sends both through
 * changeOnce. Success sets isActive, which then blocks a second activation.
 */
import { useState } from 'react';
import { changeOnce } from '~/client/changeOnce';
import { errorMessage } from '~/client/errorMessage';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import type { Unit } from '~/graphql/stores/unitFragment';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { useToday } from '~/hooks/useToday';
import { translate } from '~/i18n/translate';
import { useRouter } from '~/navigation/useRouter';
import { dateHelper } from '~/utils/dates';
import { useActivateVoucherMutation } from './activateVoucher';
import { useGlobalPoints } from './useGlobalPoints';
import { fetchActiveVoucher } from './usePoints';

export function useVoucherActivation() {
  const { query = {}, back, navigation } = useRouter<'voucher_activation'>();
  const { favoriteUnit } = useConsumer();
  const { points } = useGlobalPoints();
  const { showSnackbar } = useSnackBar();
  const [activateVoucher] = useActivateVoucherMutation();
  // The favourite counts only as the first value: if it changes later, the selection stays.
  // Without a favourite, the sheet for choosing a store is open from the start.
  const [selectedUnit, setSelectedUnit] = useState<Unit | null | undefined>(favoriteUnit);
  const [showUnitSheet, setUnitSheetOpen] = useState(!favoriteUnit);
  const today = dateHelper.format(useToday());
  const [isActive, setActive] = useState(false);

  // Rebuilt from the strings that VoucherCard put into the route. A missing number becomes 0, and
  // a missing id is stopped in onConfirmActivation before anything is sent.
  const voucher = {
    _id: query.id ?? '',
    points: Number(query.points ?? 0),
    money: Number(query.money ?? 0),
    expires_at: query.expiration,
  };

  const [onConfirmActivation, isActivating] = useOneAtATime(async () => {
    if (isActive) return;
    const unitId = selectedUnit?.id_erp;
    if (!voucher._id || !unitId) return showSnackbar(translate('errors.unexpected'), 'warning');

    try {
      // find answers true only if the active voucher is this one. Any other voucher, or none,
      // gives undefined.
      await changeOnce<unknown>({
        name: `voucher ${voucher._id}`,
        send: (context) => activateVoucher({ variables: { id: voucher._id, unitId }, context }),
        find: async () => (await fetchActiveVoucher())?._id === voucher._id || undefined,
      });
      setActive(true);
    } catch (error) {
      showSnackbar(errorMessage(error), 'danger');
    }
    // Runs after a failure too, and isn't awaited, so the confirmation doesn't wait for it and an
    // error here stays silent.
    fetchActiveVoucher().catch(() => {}); // updates the screen behind, which also loads again by itself
  });

  return {
    voucher,
    today,
    /** Undefined until the balance is known. */
    total: points?.total,
    selectedUnit,
    onChangeSelectedUnit: setSelectedUnit as (unit: Unit) => void,
    showUnitSheet,
    onToggleUnitSheetOpen: setUnitSheetOpen,
    isActivating,
    isActive,
    onConfirmActivation,
    // Goes back only while this screen is in front, so a late or repeated call can't close the
    // screen behind it.
    onLeave: () => navigation.isFocused() && back(),
  };
}
