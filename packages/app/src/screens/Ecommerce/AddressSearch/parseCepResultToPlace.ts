import type { FoundAddress, PlaceSuggestion } from '~/services';

/** The search result that a postal code's address makes: a small town has one code, and no street with it. */
export function parseCepResultToPlace(address: FoundAddress): PlaceSuggestion {
  const { street, neighborhood, city } = address;
  const cityLine = [city.name, city.state.federativeUnit].filter(Boolean).join(' - ');
  return {
    ...address,
    title: street || cityLine,
    description: street ? [neighborhood, cityLine].filter(Boolean).join(', ') : '',
  };
}
