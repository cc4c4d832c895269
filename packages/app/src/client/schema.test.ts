/*
 * Compares `possibleTypes` with the unions of the schema, and the names in `sentAgain` and
 * `sentOnce` with the mutations written in the source, so that an addition on one side alone
 * fails.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { isUnionType } from 'graphql';
import { schema } from '~/testing/schema';
import { sentAgain, sentOnce } from './links/mutations';
import { possibleTypes } from './possibleTypes';

test('the cache knows every member of every union', () => {
  const unions = Object.values(schema.getTypeMap()).filter(isUnionType);
  const members = unions.map((union) => [union.name, union.getTypes().map(({ name }) => name)]);
  const known = Object.entries(possibleTypes).map(([name, types]) => [name, [...types]]);
  expect(sorted(known)).toEqual(sorted(members));
});

test('every mutation is listed: either it is sent again when its answer gets lost, or it is sent only once', () => {
  const source = join(__dirname, '..');
  // Finds only names that follow a backtick and `mutation`; an anonymous mutation goes unnoticed.
  const mutations = readdirSync(source, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !/\.(test|d)\.tsx?$/.test(file))
    .flatMap((file) => [...readFileSync(join(source, file), 'utf8').matchAll(/`\s*mutation (\w+)/g)])
    .map(([, name]) => name);
  // Repeats count: a name in both lists fails unless the source has it twice.
  expect([...sentAgain, ...sentOnce].sort()).toEqual(mutations.sort());
  expect(sentOnce).toContain('CreateCartOrder');
});

/**
 * As an object of sorted lists, the order of unions and members doesn't matter.
 */
const sorted = (unions: (string | string[])[][]) =>
  Object.fromEntries(unions.map(([name, types]) => [name, [...types].sort()]));
