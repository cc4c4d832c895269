/*
 * Checks that case doesn't matter, that null gives an empty text, and that an inherited property
 * such as "constructor" isn't taken for one.
 */
import { textNamed } from './textNamed';

test.each([
  ['PIX', 'Pix'],
  ['pagseguro', 'PagSeguro'],
  ['Vale-refeição', 'Vale-refeição'],
  ['constructor', 'constructor'],
  [null, ''],
])('the way to pay that the gateway calls %j shows as "%s"', (name, text) => {
  expect(textNamed('screen.checkout.payment_method', name)).toBe(text);
});
