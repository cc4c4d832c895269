/*
 * Keeps a customer's addresses and finds the position of a typed one. The resolvers change the
 * consumer's own list, and newAddress and cityOf turn the app's input into what is stored there.
 * The first address becomes the main one, and deleting the main address passes that role on.
 */
import { randomUUID } from 'node:crypto';
import { maxAddresses } from '~/rules/addresses';
import { ibgeStatesCities } from '~/utils/ibge';
import { requireConsumer, type Resolvers } from '../call';
import type { Address, Consumer } from '../consumer';
import { cities, type City, type Place } from '../data/stores';
import { refuse } from '../errors';
import { findStreet, houseAt, streetAt } from '../places/search';

export interface AddressInput {
  postalCode: string;
  street: string;
  neighborhood: string;
  number: string;
  complement?: string | null;
  type: Address['type'];
  cityId: string;
  federativeUnit: string;
  coordinates?: Place | null;
}

/** The city's id is empty if the postal code doesn't tell it. */
function cityOf(id: string, federativeUnit: string, postalCode: string): City {
  const state = { id: federativeUnit, name: federativeUnit, federativeUnit };
  // Without an id, the street with this postal code tells the city. If there is none, the address
  // gets a city without a name instead of a refusal.
  if (!id) return streetAt(postalCode)?.city ?? { id, name: '', state };
  // The sample cities come first because they carry a complete state. The longer list below gives
  // only a name, so the state's abbreviation then serves as its id and name too.
  const sample = Object.values(cities).find((city) => city.id === id);
  if (sample) return sample;
  // An unknown state gives an empty list and so ends in the refusal below.
  const { cities: names = [] } = ibgeStatesCities.find(({ label }) => label === federativeUnit) ?? {};
  const name = names.find(({ value }) => String(value) === id)?.label;
  if (!name) throw refuse('Cidade não encontrada');
  return { id, name, state };
}

/**
 * The spread comes first, so that the derived fields replace the raw ones. The postal code is kept
 * as digits only, "01310-100" as "01310100".
 */
export const newAddress = (
  { cityId, federativeUnit, complement, coordinates, ...rest }: AddressInput,
  main: boolean,
): Address => ({
  ...rest,
  id: randomUUID(),
  postalCode: rest.postalCode.replace(/\D/g, ''),
  complement: complement ?? null,
  // the app sends 0, 0 for an address that was never placed on the map
  coordinates: coordinates?.lat ? coordinates : null,
  city: cityOf(cityId, federativeUnit, rest.postalCode),
  main,
});

/**
 * Sets the flag on every address in one pass, so the old main address loses it. The id must be in
 * the list, or no address would be main.
 */
function makeMain(consumer: Consumer, id: string) {
  for (const address of consumer.addresses) address.main = address.id === id;
}

interface GeocodeInput {
  address: { street: string; number: string; city: string; postalCode: string };
}

/** Finds the position of a typed address, by its postal code or else by its street. */
function geocode({ address }: GeocodeInput) {
  // The city in the text lets findStreet choose between streets of the same name.
  const street = streetAt(address.postalCode) ?? findStreet(`${address.street}, ${address.city}`);
  if (!street)
    return { address: null, errors: { errorType: 'Total', providerErrors: [], message: 'Not found' } };
  // The number moves the point slightly: 150 adds 0.00015 to the latitude, and a text without a
  // leading number adds nothing.
  const { lat, lng } = houseAt(street, address.number);
  const { city, neighborhood, name, postalCode } = street;
  return {
    address: {
      street: name,
      number: address.number,
      neighborhood,
      city: city.name,
      cityId: city.id,
      state: city.state.name,
      stateCode: city.state.federativeUnit,
      country: 'Brasil',
      countryCode: 'BR',
      postalCode,
      lat: String(lat),
      lng: String(lng),
      formattedAddress: `${name}, ${address.number} - ${neighborhood}, ${city.name} - ${city.state.federativeUnit}`,
    },
    errors: { errorType: 'None', providerErrors: [] },
    metaInformation: { origin: 'provider', providerName: 'GoogleMapsProvider' },
    hashId: postalCode,
  };
}

export const addressResolvers: Resolvers = {
  createConsumerAddress({ data }: { data: AddressInput }, call) {
    const consumer = requireConsumer(call);
    if (consumer.addresses.length >= maxAddresses) throw refuse(`Você já tem ${maxAddresses} endereços`);
    // The length is read before the push, so only the first address of an empty list becomes main.
    consumer.addresses.push(newAddress(data, consumer.addresses.length === 0));
    return consumer;
  },

  updateConsumerAddress({ data }: { data: Partial<AddressInput> & { id: string; main?: boolean } }, call) {
    const consumer = requireConsumer(call);
    const address = consumer.addresses.find(({ id }) => id === data.id);
    if (!address) throw refuse('Endereço não encontrado', { exception: { status: 404 } });
    // main is taken out because makeMain must also clear the flag of the others. The city's id and
    // state need cityOf before they can be stored.
    const { cityId, federativeUnit, main, ...fields } = data;
    // Fields that the app didn't send keep their values.
    Object.assign(address, fields);
    address.postalCode = address.postalCode.replace(/\D/g, '');
    // The present state fills in when the app sends a new city without its state.
    const { state } = address.city;
    if (cityId)
      address.city = cityOf(String(cityId), federativeUnit ?? state.federativeUnit, address.postalCode);
    // False changes nothing: an address stops being main only when another takes over.
    if (main) makeMain(consumer, address.id);
    return { message: 'updated' };
  },

  deleteConsumerAddress({ addressId }: { addressId: string }, call) {
    const consumer = requireConsumer(call);
    const isGone = consumer.addresses.every(({ id }) => id !== addressId);
    if (isGone) return { message: 'deleted' }; // the app repeats the request if the answer gets lost
    // Comes after the check for a repeated request. Otherwise, repeating the deletion of one of
    // two addresses would be refused, although it had succeeded.
    if (consumer.addresses.length < 2)
      throw refuse('Você precisa de pelo menos um endereço', {
        exception: { name: 'InvalidDeletionAddressError' },
      });
    consumer.addresses = consumer.addresses.filter(({ id }) => id !== addressId);
    // Runs on the shortened list, which still has an address because there were at least two.
    if (!consumer.addresses.some(({ main }) => main)) makeMain(consumer, consumer.addresses[0].id);
    return { message: 'deleted' };
  },

  appGeocode: ({ appGeocodeInput }: { appGeocodeInput: GeocodeInput }) => geocode(appGeocodeInput),
};
