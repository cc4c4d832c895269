import type { IbgeState } from '~/utils/ibge';

const withoutAccents = (name: string) => name.normalize('NFD').replace(/[\u0300-\u036f]/g, '');

/** A state's cities in alphabetical order. Accents don't count: "Érico Cardoso" stands among the cities with an E. */
export function citiesOf(states: readonly IbgeState[], federativeUnit: string) {
  const { cities = [] } = states.find(({ label }) => label === federativeUnit) ?? {};
  return cities
    .map((city) => ({ ...city, key: withoutAccents(city.label) }))
    .sort((a, b) => (a.key < b.key ? -1 : 1));
}
