import municipalities from './municipalities.json';
import { slugify } from './text';

interface IbgeCity {
  /** The official municipality code. */
  value: number;
  label: string;
}

export interface IbgeState {
  /**
   * The position of the state's first municipality in the official list by code. Saved addresses and pickers identify a
   * state by it.
   */
  value: number;
  label: string;
  cities: IbgeCity[];
}

// The names of municipalities by state and code. JavaScript lists such numeric keys in ascending order.
const table: Record<string, Record<string, string>> = municipalities;

const states = Object.entries(table).map(([label, names]) => ({
  label,
  cities: Object.entries(names).map(([code, name]) => ({ value: Number(code), label: name })),
}));

const placesBefore = (code: number) =>
  states.reduce((places, { cities }) => places + (cities[0].value < code ? cities.length : 0), 0);

export const ibgeStatesCities: IbgeState[] = states.map((state) => ({
  value: 1 + placesBefore(state.cities[0].value),
  ...state,
}));

/** The code of a municipality, or an empty text. Capitals, accents and apostrophes in the name are ignored. */
export function getIdIbge(federativeUnit: string, cityName: string): string {
  const state = ibgeStatesCities.find(({ label }) => label === federativeUnit.toUpperCase());
  const slug = slugify(cityName);
  return String(state?.cities.find(({ label }) => slugify(label) === slug)?.value ?? '');
}
