/*
 * Gathers the state and the actions of the vouchers screen: the balance, the vouchers on offer,
 * the active voucher and its cancellation. Returning to the screen loads everything again, and
 * returning to the app does so while a voucher is active. A cancellation goes through changeOnce,
 * then closes the sheet or shows an error, and ends with a refresh in both cases.
 */
import { useState } from 'react';
import { changeOnce } from '~/client/changeOnce';
import { client } from '~/client/client';
import { errorMessage } from '~/client/errorMessage';
import { unlessEnded } from '~/client/unlessEnded';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { ACTIVE_VOUCHER_QUERY, useActiveVoucherQuery } from '~/graphql/points/activeVoucher';
import { useCancelActiveVoucherMutation } from '~/graphql/points/cancelActiveVoucher';
import { POINTS_QUERY } from '~/graphql/points/points';
import { useVouchersQuery, VOUCHER_QUERY } from '~/graphql/points/vouchers';
import { useOnReturnToApp } from '~/hooks/useOnReturnToApp';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { translate } from '~/i18n/translate';
import { useOnReturnToScreen } from '~/navigation/useOnReturnToScreen';
import { lastMessages } from '~/utils/lastMessages';
import { useGlobalPoints } from './useGlobalPoints';

/** Fetches the active voucher, which also updates the screens that show it. */
export async function fetchActiveVoucher() {
  // Gives null when there is no active voucher. A failed request rejects, so callers must handle
  // that.
  const { data } = await client.query({ query: ACTIVE_VOUCHER_QUERY });
  return data?.activeVoucher ?? null;
}

/** The vouchers that points buy, and the active one. */
export function usePoints() {
  const balance = useGlobalPoints();
  const { isLoggedIn, onRefreshPoints } = balance;
  const { showSnackbar } = useSnackBar();
  const vouchers = useVouchersQuery();
  const active = useActiveVoucherQuery({ skip: !isLoggedIn });
  const [cancelActiveVoucher] = useCancelActiveVoucherMutation();
  // The function itself is passed, so React calls it on the first render and keeps the same object
  // for later ones.
  const [messages] = useState(lastMessages);
  const [showConfirmCancelSheet, setConfirming] = useState(false);

  async function onRefreshScreen() {
    messages.hide();
    // The requests run side by side. The balance reports its own failure, while the other two
    // share one message. Without a login the second entry is simply false, which Promise.all
    // accepts.
    await Promise.all([
      onRefreshPoints(),
      Promise.all([vouchers.refetch(), isLoggedIn && active.refetch()]).catch(
        unlessEnded(() => messages.remember(() => showSnackbar(translate('errors.unexpected'), 'warning'))),
      ),
    ]);
  }
  useOnReturnToScreen(() => void onRefreshScreen());

  // Null means that there is surely no active voucher, undefined that the answer is still missing.
  // The check that closes the sheet depends on this difference.
  const activeVoucher = isLoggedIn ? active.data?.activeVoucher : null;
  // The till may have used up the voucher. Its customer then sees what their points buy now.
  useOnReturnToApp(Boolean(activeVoucher), () => {
    for (const query of [POINTS_QUERY, VOUCHER_QUERY, ACTIVE_VOUCHER_QUERY])
      client.query<unknown>({ query }).catch(() => {}); // what shows stays
  });
  // Closes the sheet when the voucher has gone by other means. Setting state while rendering is
  // fine here, since the condition is false on the next pass.
  if (showConfirmCancelSheet && activeVoucher === null) setConfirming(false);

  const [onConfirmCancelVoucher, isCancelling] = useOneAtATime(async () => {
    // Kept from before the request, because activeVoucher belongs to this render and the check
    // below needs the voucher that was to be cancelled.
    const id = activeVoucher?._id;
    try {
      // find answers true once the active voucher is another one or none, and undefined while it
      // is still the same: for id "a", a result of null gives true and "a" gives undefined.
      await changeOnce<unknown>({
        name: `no voucher ${id}`,
        send: (context) => cancelActiveVoucher({ context }),
        find: async () => (await fetchActiveVoucher())?._id !== id || undefined,
      });
      setConfirming(false);
      showSnackbar(translate('screen.points_main.cancelation_success'), 'success');
    } catch (error) {
      // The sheet is not closed here. It goes away only if the refresh below finds no active
      // voucher.
      showSnackbar(errorMessage(error), 'danger');
    }
    await onRefreshScreen(); // after a refusal, too: the till or another phone may have been faster
  });

  // Loading counts only while there is no data, so a refresh doesn't replace what is already on
  // the screen.
  const isLoading = (vouchers.loading && !vouchers.data) || (active.loading && !active.data);
  return {
    balance,
    vouchers: vouchers.data?.vouchers ?? [],
    activeVoucher,
    isLoading,
    hasFailed: !isLoading && (!vouchers.data || (isLoggedIn && !active.data)),
    onRefreshScreen,
    showConfirmCancelSheet,
    isCancelling,
    onToggleConfirmCancelSheetOpen: setConfirming,
    onConfirmCancelVoucher,
  };
}
