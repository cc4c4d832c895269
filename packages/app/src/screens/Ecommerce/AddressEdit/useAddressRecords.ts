import { client } from '~/client/client';
import { errorMessage } from '~/client/errorMessage';
import type { AddressFormValues } from '~/components/address/AddressForm/addressValues';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { ADDRESSES_QUERY, useAddressQuery } from '~/graphql/addresses/addresses';
import { useAddressMutation } from '~/graphql/addresses/createAddress';
import { useUpdateConsumerAddressMutation } from '~/graphql/addresses/updateConsumerAddress';
import { translate } from '~/i18n/translate';
import { AppError } from '~/utils/AppError';
import { addressInput } from '~/rules/addresses';

const failure = () => new AppError(translate('screen.address_form.save_error'));

/** The customer's addresses on the server: the one to edit, and what keeps another. */
export function useAddressRecords(id?: string) {
  const { showSnackbar } = useSnackBar();
  const { data, loading } = useAddressQuery({
    skip: !id,
    fetchPolicy: 'cache-and-network',
    onError: (error) => showSnackbar(errorMessage(error), 'danger'),
  });
  const currentAddress = data?.address_list?.addresses.find((address) => address.id === id);
  const [create] = useAddressMutation();
  const [update] = useUpdateConsumerAddressMutation();

  return {
    currentAddress,
    isLoading: loading && !currentAddress,

    async createAddress(values: AddressFormValues) {
      const answer = await create({ variables: { data: { ...addressInput(values), id: null } } });
      const created = answer.data?.createConsumerAddress?.addresses.at(-1);
      if (!created) throw failure();
      return created;
    },

    async updateAddress(addressId: string, values: AddressFormValues) {
      const answer = await update({ variables: { data: { ...addressInput(values), id: addressId } } });
      const message = answer.data?.updateConsumerAddress?.message ?? '';
      if (!['success', 'updated'].includes(message)) throw failure();
      // the answer lacks the record, which other screens show
      client.query({ query: ADDRESSES_QUERY }).catch(console.warn);
    },
  };
}
