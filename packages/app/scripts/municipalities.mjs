// Writes src/utils/municipalities.json, grouped by state. Run it with: node packages/app/scripts/municipalities.mjs
import { writeFileSync } from 'node:fs';
import { getMunicipalities, getStates } from '@brazilian-utils/brazilian-utils';

// Saved addresses number their states by an official list of 5,570 municipalities. This one was founded later and would
// shift the numbers.
const foundedSince = '5101837';

const municipalitiesOf = (state) =>
  getMunicipalities(state)
    .filter(({ code }) => code !== foundedSince)
    .sort((one, other) => one.code - other.code)
    .map(({ code, name }) => [code, name.replace(/\bd'/, "D'")]);

const states = getStates()
  .map(({ code }) => code)
  .sort()
  .map((state) => [state, Object.fromEntries(municipalitiesOf(state))]);

const file = new URL('../src/utils/municipalities.json', import.meta.url);
writeFileSync(file, `${JSON.stringify(Object.fromEntries(states))}\n`);
