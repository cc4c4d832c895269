/*
 * Answers address searches in the form of the place-search and geocoding services, using the
 * streets from the local data. suggestPlaces lists the streets that match a text. geocode finds
 * one street by text, postal code or position, and geocodingAnswer writes the result for both
 * directions.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Place } from '../data/stores';
import type { Street } from '../data/streets';
import { findStreet, houseAt, nearestStreet, searchStreets, streetAt } from './search';

/**
 * Prefers a number after a comma, otherwise takes one at the end: "Rua A, 120 - Centro" and "Rua A
 * 120" both give "120". The lookahead refuses digits followed by a hyphen or another digit, so
 * "01310-100" isn't read as a house number.
 */
const houseNumberIn = (text: string) =>
  text.match(/,\s*(\d{1,5})(?!\d|-)/)?.[1] ?? text.match(/\s(\d{1,5})$/)?.[1];

/** Imitates the answers of the place-search service. */
export function suggestPlaces(input: string) {
  const number = houseNumberIn(input);
  return {
    status: 'OK',
    predictions: searchStreets(input).map(({ name, neighborhood, city, postalCode }) => ({
      place_id: postalCode,
      types: ['street_address', 'geocode'],
      terms: [
        name,
        ...(number ? [number] : []),
        neighborhood,
        city.name,
        city.state.federativeUnit,
        'Brasil',
      ].map((value) => ({ value })),
      structured_formatting: {
        main_text: number ? `${name}, ${number}` : name,
        secondary_text: `${neighborhood}, ${city.name} - ${city.state.federativeUnit}, Brasil`,
      },
    })),
  };
}

function geocodingAnswer(street: Street | undefined, number: string | undefined, point?: Place) {
  if (!street) return { status: 'ZERO_RESULTS', results: [] };
  const { name, neighborhood, city, postalCode } = street;
  // The short name equals the long one unless given, as for the state and the country.
  const part = (types: string[], long_name: string, short_name = long_name) => ({
    long_name,
    short_name,
    types,
  });
  // "01310100" becomes "01310-100".
  const masked = postalCode.replace(/(\d{5})(\d{3})/, '$1-$2');
  return {
    status: 'OK',
    results: [
      {
        place_id: postalCode,
        types: ['street_address'],
        formatted_address: `${name}${number ? `, ${number}` : ''} - ${neighborhood}, ${city.name} - ${city.state.federativeUnit}, ${masked}, Brasil`,
        address_components: [
          ...(number ? [part(['street_number'], number)] : []),
          part(['route'], name),
          part(['political', 'sublocality', 'sublocality_level_1'], neighborhood),
          part(['administrative_area_level_2', 'political'], city.name),
          part(['administrative_area_level_1', 'political'], city.state.name, city.state.federativeUnit),
          part(['country', 'political'], 'Brasil', 'BR'),
          part(['postal_code'], masked),
        ],
        geometry: { location: point ?? houseAt(street, number ?? ''), location_type: 'ROOFTOP' },
      },
    ],
  };
}

/** Imitates the geocoding service: finds the point of an `address`, or the address of a `latlng`. */
export function geocode({ address, latlng }: { address?: string; latlng?: string }) {
  if (latlng) {
    const [lat, lng] = latlng.split(',').map(Number);
    const point = { lat, lng };
    const street = nearestStreet(point);
    // A position tells no house number, so the answer uses 100. Without a street the number stays
    // undefined and the status is ZERO_RESULTS. The location is the requested point, not the
    // house's.
    return geocodingAnswer(street, street && '100', point);
  }
  const text = address ?? '';
  const [postalCode = ''] = text.match(/\b\d{5}-?\d{3}\b/) ?? [];
  // A street name in the text wins over the postal code.
  return geocodingAnswer(findStreet(text) ?? streetAt(postalCode), houseNumberIn(text));
}

/** The script through which browsers ask both services. */
export const mapsLibrary = () => readFileSync(join(__dirname, 'mapsLibrary.js'), 'utf8');
