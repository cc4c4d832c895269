import type { ConsumerAddressType } from '~/graphql/enums';
import type { Position } from '~/platform/position';

/** An address from the postal-code or map services. Unknown parts are empty texts. */
export interface FoundAddress {
  id: string;
  postalCode: string;
  street: string;
  number: string;
  complement: string;
  neighborhood: string;
  /** `id` is the official municipality code. */
  city: { id: string; name: string; state: { name: string; federativeUnit: string } };
  coordinates: Position | null;
  main: boolean;
  type: ConsumerAddressType;
}

/** A result of an address search. */
export interface PlaceSuggestion extends FoundAddress {
  title: string;
  description: string;
}

export const Service = {
  Location: 'LocationService',
  PostalCode: 'PostalCodeService',
  Places: 'PlacesService',
  ReverseGeocoding: 'ReverseGeocoding',
  Geocoding: 'Geocoding',
} as const;

/** The services by their names in the container. */
export interface Services {
  LocationService: { getCurrentLocation(): Promise<Position> };
  PostalCodeService: { getAddress(postalCode: string): Promise<FoundAddress> };
  PlacesService: { getPlaces(term: string): Promise<PlaceSuggestion[]> };
  ReverseGeocoding: { getAddress(lat: number, lng: number): Promise<FoundAddress> };
  Geocoding: { getLocation(address: string, mapsKey: string): Promise<Position> };
}

export interface Container {
  resolve<Token extends keyof Services>(token: Token): Services[Token];
}
