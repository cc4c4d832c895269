/*
 * Tests the masks in two ways: on a whole text at once, as when it is pasted or stored, and key by
 * key, where each result is the input of the next step. The second way matters because a mask sees
 * its own punctuation again and must neither trip over it nor put it back after a backspace.
 */
import { masks } from './masks';

/** Types text key by key. After each key the mask is applied to the whole field. */
const type = (mask: (text: string) => string, keys: string) =>
  [...keys].reduce((shown, key) => mask(shown + key), '');

// "55987654321" keeps 55 as its area code: only 9 digits follow, and without a "+" the country
// code needs 10 or 11 behind it. In "5.3.1990" the separators show that 5 and 3 are complete, so
// each gets a 0.
test.each([
  ['cpf', '12345678909', '123.456.789-09'],
  ['cpf', '123.456.789-0977', '123.456.789-09'],
  ['cnpj', '11222333000181', '11.222.333/0001-81'],
  ['cep', '01001000', '01001-000'],
  ['date', '05031990', '05/03/1990'],
  ['date', '5.3.1990', '05/03/1990'],
  ['phone', '11987654321', '(11) 98765-4321'],
  ['phone', '1134567890', '(11) 3456-7890'],
  ['phone', '+55 11 98765-4321', '(11) 98765-4321'],
  ['phone', '+(55) 11 98765-4321', '(11) 98765-4321'],
  ['phone', '011 98765-4321', '(11) 98765-4321'],
  ['phone', '55987654321', '(55) 98765-4321'],
  ['creditCard', '4111111111111111', '4111 1111 1111 1111'],
  ['creditCard', '378282246310005', '3782 8224 6310 005'],
  ['expirationDate', '0528', '05/28'],
  ['expirationDate', '05/2028', '05/28'],
  ['onlyNumbers', '123.456.789-09', '12345678909'],
  ['noSpecialCharacters', 'José D’Ávila-Lima, 12/A <b>#1</b>', 'José D’Ávila-Lima 12/A b1/b'],
  ['capitalize', 'março / 2024', 'Março / 2024'],
] as const)('%s of %p is %p', (mask, text, shown) => {
  expect(masks[mask](text)).toBe(shown);
});

test.each(['cpf', 'cnpj', 'cep', 'date', 'phone', 'creditCard', 'expirationDate'] as const)(
  '%s: each press of backspace takes something away',
  (name) => {
    // The surplus digits fill every shape to its end. From there, cutting "11987-6" to "11987-"
    // must give "11987"; a mask that restored the hyphen would keep the length and never let the
    // field become empty.
    let shown = masks[name]('1198765432109876543');
    while (shown) {
      const after: string = masks[name](shown.slice(0, -1));
      expect(after.length).toBeLessThan(shown.length);
      shown = after;
    }
  },
);

test('a login name is a document or an e-mail address, while it is typed too', () => {
  expect(type(masks.username, '12345678909')).toBe('123.456.789-09');
  expect(type(masks.username, '11222333000181')).toBe('11.222.333/0001-81');
  // The third address looks like a CPF after 11 digits and becomes "119.876.543-21"; the "@" then
  // turns it back into plain digits. The fourth passes through the CNPJ shape as well before its
  // "x".
  for (const email of [
    'ana@loja.com',
    '1985.ana@loja.com',
    '11987654321@loja.com',
    '5511987654321x@loja.com',
  ]) {
    expect(type(masks.username, email)).toBe(email);
    expect(masks.username(email)).toBe(email);
  }
  // Without e-mail addresses, letters are dropped at once, and a fifteenth digit has no place in
  // the CNPJ shape.
  const documentOnly = (text: string) => masks.username(text, false);
  expect(type(documentOnly, '123a4')).toBe('123.4');
  expect(type(documentOnly, '112223330001817')).toBe('11.222.333/0001-81');
});

test('names and mobile numbers', () => {
  // The name fails for its digit and "º", and the empty one because at least one character is
  // needed.
  expect(['Ana D’Ávila', 'João 3º', ''].map((name) => masks.nameRegex.test(name))).toEqual([
    true,
    false,
    false,
  ]);
  // The space after the 9 is optional. The last two fail as a landline and for a missing digit.
  const numbers = ['(11) 98765-4321', '(11) 9 8765-4321', '', '(11) 3456-7890', '(11) 98765-432'];
  expect(numbers.map((number) => masks.phoneNumber.test(number))).toEqual([true, true, true, false, false]);
});
