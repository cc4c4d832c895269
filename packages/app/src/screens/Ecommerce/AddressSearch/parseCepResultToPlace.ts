import type { FoundAddress, PlaceSuggestion } from '~/services';

/** Turns a postal code's address into a search result. A small town has a single code, without a street. */
export function parseCepResultToPlace(address: FoundAddress): PlaceSuggestion {
  const { street, neighborhood, city } = address;
  const cityLine = [city.name, city.state.federativeUnit].filter(Boolean).join(' - ');
  return {
    ...address,
    title: street || cityLine,
    description: street ? [neighborhood, cityLine].filter(Boolean).join(', ') : '',
  };
}
