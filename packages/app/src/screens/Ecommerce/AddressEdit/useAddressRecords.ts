/*
 * Reads the address to edit from the customer's list and sends new or changed ones to the gateway.
 * A creation goes through changeOnce, with a way to look the address up on the server; an update
 * is sent directly and judged by its message. Both throw the same translated error if the answer
 * doesn't confirm the change.
 */
import { changeOnce } from '~/client/changeOnce';
import { client } from '~/client/client';
import { errorMessage } from '~/client/errorMessage';
import type { AddressFormValues } from '~/components/address/AddressForm/addressValues';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { ADDRESSES_QUERY, useAddressQuery } from '~/graphql/addresses/addresses';
import { useAddressMutation } from '~/graphql/addresses/createAddress';
import { useUpdateConsumerAddressMutation } from '~/graphql/addresses/updateConsumerAddress';
import { translate } from '~/i18n/translate';
import { AppError } from '~/utils/AppError';
import { addressInput, isSamePlace } from '~/rules/addresses';

const failure = () => new AppError(translate('screen.address_form.save_error'));

type AddressInput = ReturnType<typeof addressInput>;

/**
 * Looks for an address at the same place as the input, since a creation without an answer leaves
 * no id to search for.
 */
async function findOnServer(input: AddressInput) {
  const { data } = await client.query({ query: ADDRESSES_QUERY });
  return data?.address_list?.addresses.find((address) => isSamePlace(address, input));
}

/** Loads the address to edit, and saves new and edited addresses at the gateway. */
export function useAddressRecords(id?: string) {
  const { showSnackbar } = useSnackBar();
  const { data, loading } = useAddressQuery({
    skip: !id,
    fetchPolicy: 'cache-and-network',
    onError: (error) => showSnackbar(errorMessage(error), 'danger'),
  });
  // Without an id the query is skipped and this stays undefined, which callers read as a new
  // address.
  const currentAddress = data?.address_list?.addresses.find((address) => address.id === id);
  const [create] = useAddressMutation();
  const [update] = useUpdateConsumerAddressMutation();

  return {
    currentAddress,
    isLoading: loading && !currentAddress,

    async createAddress(values: AddressFormValues) {
      const input = addressInput(values);
      // The name is built from the input, so a repeated press with equal values has the same name
      // and other values get another.
      const created = await changeOnce({
        name: `address ${JSON.stringify(input)}`,
        async send(context) {
          const answer = await create({ variables: { data: { ...input, id: null } }, context });
          // The answer is a list of addresses, and its last entry is taken as the new one; an
          // empty list gives undefined and ends in the error below.
          return answer.data?.createConsumerAddress?.addresses.at(-1);
        },
        find: () => findOnServer(input),
      });
      if (!created) throw failure();
      return created;
    },

    async updateAddress(addressId: string, values: AddressFormValues) {
      const answer = await update({ variables: { data: { ...addressInput(values), id: addressId } } });
      const message = answer.data?.updateConsumerAddress?.message ?? '';
      // A missing message becomes an empty string and so counts as a failure.
      if (!['success', 'updated'].includes(message)) throw failure();
      // the answer doesn't contain the saved address, which other screens show
      client.query({ query: ADDRESSES_QUERY }).catch(console.warn);
    },
  };
}
