/*
 * Loads the customer's addresses and lays unsaved changes over them: deleted ids are filtered out,
 * and a pressed id counts as the main address. The cached query result stays the basis, so an
 * overlay can be dropped to return to what the gateway last said. Changes of the main address wait
 * in a queue, while a deletion is sent at once. After a refusal the list is reloaded before the
 * overlay goes.
 */
import { useRef, useState } from 'react';
import { client } from '~/client/client';
import { ADDRESS_QUERY } from '~/client/localState';
import { errorMessage } from '~/client/errorMessage';
import { exceptionNames } from '~/client/graphQLErrors';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { ADDRESSES_QUERY, useAddressQuery } from '~/graphql/addresses/addresses';
import { useDeleteConsumerAddressMutation } from '~/graphql/addresses/deleteConsumerAddress';
import { useUpdateConsumerAddressMutation } from '~/graphql/addresses/updateConsumerAddress';
import type { ConsumerAddress } from '~/graphql/consumer/me';
import { translate } from '~/i18n/translate';
import { useOnFocus } from '~/navigation/useOnFocus';
import { useRouter } from '~/navigation/useRouter';
import { maxAddresses } from '~/rules/addresses';

const ignore = () => {}; // the query's own `onError` tells the customer

/**
 * Takes the address out of the cached list without a request, so that other readers of this query
 * lose it too. If no list is cached, the updater returns nothing to write and the cache stays as
 * it is.
 */
const removeFromCache = (id: string) =>
  client.cache.updateQuery(
    { query: ADDRESSES_QUERY },
    (cached) =>
      cached?.address_list && {
        address_list: {
          ...cached.address_list,
          addresses: cached.address_list.addresses?.filter((address) => address.id !== id) ?? null,
        },
      },
  );

/** The customer's saved addresses. Changes show at once, before the gateway has answered. */
export function useMyAddresses() {
  const { saveAddressCache } = useConsumer();
  const { showSnackbar } = useSnackBar();
  const { push } = useRouter();
  const [updateAddress] = useUpdateConsumerAddressMutation();
  const [deleteAddress] = useDeleteConsumerAddressMutation();
  // Ids hidden from the list. A refused deletion takes its id out again.
  const [deletedIds, setDeletedIds] = useState<readonly string[]>([]);
  // Stands in for the saved main address until a reload has brought the new one.
  const [pressedId, setPressedId] = useState<string>();
  const [currentAddress, setCurrentAddress] = useState<ConsumerAddress>();
  const [isOpenConfirmSheet, setOpenConfirmSheet] = useState(false);

  const { data, loading, error, refetch } = useAddressQuery({
    fetchPolicy: 'cache-and-network',
    onError: (reason) => showSnackbar(errorMessage(reason), 'danger'),
  });
  // Doesn't reject, so code that awaits it goes on to clear its overlay even when the reload
  // fails.
  const reload = () => refetch().catch(ignore);
  // The address form is a separate screen, so the list is loaded again on the return from it.
  useOnFocus(() => void reload());

  // Undefined means that nothing has been loaded, unlike an empty list. Both `isFetched` and
  // `hasFailed` depend on the difference.
  const known = data?.address_list?.addresses;
  const addresses = known?.filter(({ id }) => !deletedIds.includes(id)) ?? [];
  // If the pressed address is no longer in the list, the saved main one counts again.
  const main = addresses.find(({ id }) => id === pressedId) ?? addresses.find((address) => address.main);

  const closeSheet = () => setOpenConfirmSheet(false);

  /** Requests for a new main address go out one after another. Only the last press counts: older ones aren't sent. */
  const turn = useRef(Promise.resolve());
  // A ref and not state, because a queued `makeMain` belongs to an older render and must still see
  // the latest press.
  const lastPressed = useRef<string>(undefined);
  // Handles its failures itself: a rejection would stay in `turn` and keep all later requests from
  // running.
  async function makeMain(id: string) {
    // With quick presses on B, A and B, the first request is under way when the others queue up.
    // A's turn finds B pressed last and ends here, then B is sent once more.
    if (lastPressed.current !== id) return;
    try {
      const answer = await updateAddress({ variables: { data: { id, main: true } } });
      const message = answer.data?.updateConsumerAddress?.message;
      if (message === 'success' || message === 'updated')
        showSnackbar(translate('screen.my_addresses.main_success'), 'success');
      else showSnackbar(message || translate('errors.unexpected'), 'danger');
    } catch (reason) {
      showSnackbar(errorMessage(reason), 'danger');
    }
    // The overlay is cleared only after the reload, or the previous main address would be marked
    // again for a moment.
    await reload();
    // A newer press owns the overlay by now and clears it in its own turn.
    if (lastPressed.current === id) setPressedId(undefined);
  }

  return {
    data: addresses,
    isFetched: Boolean(known) || !loading,
    hasFailed: !known && Boolean(error),
    onTryAgain: () => void reload(),
    showAddNew: addresses.length < maxAddresses,
    mainAddress: main,

    onAddNew: () => push('/address_form?saveOnCache=true&origin=configuration'),

    onChangeMainAddress({ id }: ConsumerAddress) {
      // `main` includes the pressed address, so pressing the same row again sends nothing.
      if (id === main?.id) return;
      setPressedId(id);
      lastPressed.current = id;
      turn.current = turn.current.then(() => makeMain(id));
    },

    /** The address in the sheet. It stays after closing, because the sheet takes a moment to go. */
    currentAddress,
    isOpenConfirmSheet,
    canDelete: addresses.length > 1 && currentAddress?.id !== main?.id,
    onOpenConfirmSheet(address: ConsumerAddress) {
      setCurrentAddress(address);
      setOpenConfirmSheet(true);
    },
    onCloseConfirmSheet: closeSheet,

    onEditAddress() {
      closeSheet();
      push(`/address_form?id=${currentAddress?.id}&origin=configuration`);
    },

    async onDeleteAddress() {
      if (!currentAddress) return;
      const { id } = currentAddress;
      closeSheet();
      // Built on the previous ids, since a second deletion may begin before the first is answered.
      setDeletedIds((ids) => [...ids, id]);
      try {
        const answer = await deleteAddress({ variables: { addressId: id } });
        const message = answer.data?.deleteConsumerAddress?.message;
        // An answer without an error can still be a refusal. Throwing sends it down the same path
        // as a failed request.
        if (message !== 'success' && message !== 'deleted') throw new Error(message ?? 'no answer');
        removeFromCache(id);
        // `addresses` is from the render before the deletion and still holds the id, so it has to
        // be filtered here.
        const left = addresses.filter((address) => address.id !== id);
        // The chosen address must not point to a deleted one. The main address takes its place, or
        // else the first one left.
        if (client.readQuery({ query: ADDRESS_QUERY })?.address?.id === id)
          saveAddressCache(left.find((address) => address.main) ?? left[0]);
        showSnackbar(translate('screen.my_addresses.delete_success'), 'success');
      } catch (reason) {
        const isLast = exceptionNames(reason)[0] === 'InvalidDeletionAddressError';
        const text = isLast ? 'screen.my_addresses.delete_last_address' : 'errors.unexpected';
        showSnackbar(translate(text), 'danger');
        // Reloads while the row is still hidden, so that it returns only if the gateway still has
        // it or the reload has failed.
        await reload();
        setDeletedIds((ids) => ids.filter((deleted) => deleted !== id));
      }
    },
  };
}
