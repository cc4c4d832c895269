/*
 * Replays presses on plus and minus, comparing the label after each one, and then checks which
 * limit stops a quantity. The steps and limits come from `stepsOf`, so its defaults are tested
 * too.
 */
import { decreased, increased, limitPassed, quantityLabel } from './quantity';
import { stepsOf } from './steps';

const banana = { initialWeight: 0.5, incrementalWeight: 0.25 };
/**
 * In binary, 0.2 + 0.1 is slightly more than 0.3, so the labels show whether each step is rounded.
 */
const cheese = { initialWeight: 0.2, incrementalWeight: 0.1 };

test.each([
  ['by the piece', {}, '+++--', '1 2 3 2 1'],
  ['by the piece, out of the cart', {}, '+-', '1 0'],
  ['by weight', banana, '++--', '0,5kg 0,75kg 0,5kg 0kg'],
  ['by weight, without the errors of binary fractions', cheese, '++++-', '0,2kg 0,3kg 0,4kg 0,5kg 0,4kg'],
  ['as a combo suggests', { priorityQuantity: 6 }, '++--', '6 7 6 0'],
  ['by weight in a combo', { ...banana, priorityQuantity: 1.5 }, '++-', '1,5kg 1,75kg 1,5kg'],
])('sold %s', (_, product, taps, labels) => {
  const steps = stepsOf(product);
  let quantity = 0;
  const shown = [...taps].map((tap) => {
    quantity = tap === '+' ? increased(quantity, steps) : decreased(quantity, steps);
    return quantityLabel(quantity, steps.unit);
  });
  expect(shown.join(' ')).toBe(labels);
});

test('a weight between the steps never goes below 0', () => {
  expect(decreased(0.1, stepsOf(banana))).toBe(0);
});

const outOfStock = expect.stringContaining('estoques');
const perCustomer = 'Oferta limitada a 2 unidades';

// A quantity equal to its limit is allowed. A stock of 0 is a real limit, whereas a
// `limitSaleCart` of 0 means none.
test.each([
  [{}, 1000, undefined],
  [{ stock: 0 }, 1, outOfStock],
  [{ stock: 3, limitSaleCart: 0 }, 3, undefined],
  [{ stock: 3, limitSaleCart: 0 }, 4, outOfStock],
  [{ stock: 3, limitSaleCart: 2 }, 4, perCustomer],
  [{ stock: 1, limitSaleCart: 2 }, 4, outOfStock],
])('the smaller limit of %j stops a quantity of %d', (product, quantity, message) => {
  expect(limitPassed(quantity, stepsOf(product).limits)?.message).toEqual(message);
});
