/*
 * Checks the sample data for slips that the type check can't see, such as duplicate products,
 * wrong city codes and invalid customer documents. The checks mostly compare lists or pairs
 * instead of booleans, so that a failure names the culprit.
 */
import { getIdIbge } from '~/utils/ibge';
import { Validate } from '~/utils/validate';
import { createGateway } from '../gateway';
import { readPicture } from '../pictures';
import { models } from './models';
import { retailers } from './retailers';
import { cities } from './stores';

test('no two products share an id or a name, none has two discounts, and the codes of cities and customers are valid', () => {
  for (const key of ['id', 'name'] as const) {
    const values = models.map((model) => model[key]);
    // Keeps each value that already occurred earlier: in a, b, a the last one has index 2 but is
    // first found at 0, so the list is [a].
    expect(values.filter((value, index) => values.indexOf(value) !== index)).toEqual([]);
  }
  expect(models.filter(({ now, club }) => now && club)).toEqual([]);
  for (const { id, name, state } of Object.values(cities))
    expect([name, getIdIbge(state.federativeUnit, name)]).toEqual([name, id]);

  const { consumers } = createGateway().account('pomarim');
  for (const { documentNo, email } of consumers)
    expect([email, Validate.cpfOrCnpj(documentNo)]).toEqual([email, true]);
});

test.each(['pomarim', 'azulao', 'girassol', 'tresbandeiras'])('%s has stores in several states', (id) => {
  const { sites } = createGateway().account(id);
  expect(sites.length).toBeGreaterThanOrEqual(6);
  expect(new Set(sites.map(({ city }) => city.id)).size).toBeGreaterThanOrEqual(3);
  expect(new Set(sites.map(({ city }) => city.state.id)).size).toBeGreaterThanOrEqual(2);
});

test('every brand’s name can be drawn', () => {
  const brands = retailers.flatMap((retailer) => [retailer, ...retailer.flags]);
  // A failed calculation would leave "NaN" in the SVG's text.
  const broken = brands.filter(({ id }) => /NaN/.test(String(readPicture(`${id}/logo.svg`)?.body)));
  expect(broken.map(({ name }) => name)).toEqual([]);
});
