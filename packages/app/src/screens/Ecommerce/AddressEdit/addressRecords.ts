import type { DeliveryAddress } from '~/client/localState';
import type { AddressFormValues } from '~/components/address/AddressForm/addressValues';
import { masks } from '~/utils/masks';

/** Converts the form's values to an address as the app stores it. `record` is missing for a guest's address. */
export const parseAddress = (
  { postalCode, street, neighborhood, number, complement, type, ...values }: AddressFormValues,
  record?: Pick<DeliveryAddress, 'id' | 'main'> | null,
): DeliveryAddress => ({
  id: record?.id ?? '',
  postalCode: masks.onlyNumbers(postalCode),
  street,
  neighborhood,
  number,
  complement,
  type,
  city: {
    id: values.cityId ?? '',
    name: values.cityName,
    state: { federativeUnit: values.federativeUnit },
  },
  coordinates: values.coordinates ?? null,
  main: record?.main ?? false,
});
