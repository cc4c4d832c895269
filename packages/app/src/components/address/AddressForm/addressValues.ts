import type { DeliveryAddress } from '~/client/localState';
import { ConsumerAddressType } from '~/graphql/enums';
import type { Position } from '~/platform/position';
import { masks } from '~/utils/masks';

export interface AddressFormValues {
  /** That of an address which was there before. */
  id?: string;
  /** Masked: 00000-000. */
  postalCode: string;
  /** Where a postal code was looked up, the state stands in it too: "Campinas, SP". */
  cityName: string;
  /** The official municipality code. */
  cityId?: string;
  federativeUnit: string;
  neighborhood: string;
  street: string;
  number: string;
  complement: string;
  type: ConsumerAddressType;
  coordinates?: Position;
  latitude?: number;
  longitude?: number;
}

export const addressDefaultValues: AddressFormValues = {
  postalCode: '',
  cityName: '',
  neighborhood: '',
  street: '',
  number: '',
  complement: '',
  cityId: '',
  federativeUnit: '',
  type: 'HOME',
};

/** What the form's fields show of a stored address. */
export const addressParser = (address?: DeliveryAddress | null): AddressFormValues | undefined =>
  address
    ? {
        postalCode: masks.cep(address.postalCode),
        cityName: address.city?.name ?? '',
        neighborhood: address.neighborhood ?? '',
        street: address.street ?? '',
        number: address.number ?? '',
        complement: address.complement ?? '',
        type: ConsumerAddressType[address.type as ConsumerAddressType],
        cityId: String(address.city?.id ?? ''),
        federativeUnit: address.city?.state.federativeUnit ?? '',
      }
    : undefined;

/** The form's values for a point on the map, or for none: a latitude or longitude of 0 says that it isn't known. */
export const pointValues = (point?: Partial<Position> | null) => {
  const coordinates = point?.lat && point.lng ? { lat: point.lat, lng: point.lng } : undefined;
  return { coordinates, latitude: coordinates?.lat, longitude: coordinates?.lng };
};

const placeFields = ['postalCode', 'cityName', 'neighborhood', 'street', 'number'] as const;

/** Whether a change moves the address away from its point on the map. */
export const movesAddress = (changed: { [Field in keyof AddressFormValues]?: unknown }) =>
  placeFields.some((field) => changed[field]);
