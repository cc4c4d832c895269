import type { VariablesOf } from 'gql.tada';
import type { DeliveryAddress } from '~/client/localState';
import type { AddressFormValues } from '~/components/address/AddressForm/addressValues';
import type { CREATE_ADDRESS } from '~/graphql/addresses/createAddress';
import { masks } from '~/utils/masks';

/** What the gateway is told of an address. */
export const parseInput = (values: AddressFormValues): VariablesOf<typeof CREATE_ADDRESS>['data'] => ({
  postalCode: masks.onlyNumbers(values.postalCode),
  neighborhood: values.neighborhood,
  street: values.street,
  type: values.type,
  cityId: values.cityId ?? '',
  coordinates: values.coordinates ?? null,
  federativeUnit: values.federativeUnit,
  complement: values.complement,
  number: values.number,
});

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
