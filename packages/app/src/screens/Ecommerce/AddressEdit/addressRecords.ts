import type { DeliveryAddress } from '~/client/localState';
import type { AddressFormValues } from '~/components/address/AddressForm/addressValues';
import { masks } from '~/utils/masks';

/** The address as the app keeps it, for the record that it stands for; a guest's has none. */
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
