import type { DeliveryAddress } from '~/client/localState';
import { ConsumerAddressType } from '~/graphql/enums';
import type { Position } from '~/platform/position';
import { masks } from '~/utils/masks';

export interface AddressFormValues {
  /** The id of a stored address. */
  id?: string;
  /** Masked: 00000-000. */
  postalCode: string;
  /** Includes the state if it was found by the postal code: "Campinas, SP". */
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

/** The form's values for a stored address. */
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

/** The form's values for a point on the map. A latitude or longitude of 0 means that the point isn't known. */
export const pointValues = (point?: Partial<Position> | null) => {
  const coordinates = point?.lat && point.lng ? { lat: point.lat, lng: point.lng } : undefined;
  return { coordinates, latitude: coordinates?.lat, longitude: coordinates?.lng };
};

const placeFields = ['postalCode', 'cityName', 'neighborhood', 'street', 'number'] as const;

/** Whether a change moves the address away from its point on the map. */
export const movesAddress = (changed: { [Field in keyof AddressFormValues]?: unknown }) =>
  placeFields.some((field) => changed[field]);
