import type { Position } from '~/platform/position';

export interface Prediction {
  terms?: { value?: string }[];
  types?: string[];
  structured_formatting?: { main_text?: string; secondary_text?: string };
}

export interface GeocodingResult {
  address_components: { types: string[]; long_name: string; short_name: string }[];
  geometry: { location: Position };
}

export interface MapService {
  /** Finds addresses in Brazil for the beginning of a text. */
  findPlaces(key: string, input: string): Promise<Prediction[]>;
  /** Finds the places for an address, or the addresses at a place. The best match comes first. */
  geocode(key: string, place: { address: string } | { location: Position }): Promise<GeocodingResult[]>;
}
