// Writes src/utils/municipalities.json, state by state: node packages/app/scripts/municipalities.mjs
import { writeFileSync } from 'node:fs';
import { getMunicipalities, getStates } from '@brazilian-utils/brazilian-utils';

// Founded after the edition of the official list whose 5,570 places number the states in saved addresses.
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
