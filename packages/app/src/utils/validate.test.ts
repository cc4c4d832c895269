/*
 * Checks which documents, e-mail addresses and postal codes are accepted, with near misses beside
 * the valid samples.
 */
import { Validate } from './validate';

// For 123456789 the weighted sum is 210, rest 1, so the first digit is 0. With that 0 appended it
// is 255, rest 2, which gives 9. So "19" fails on the first digit and "08" on the second.
test.each([
  ['123.456.789-09', true],
  ['12345678909', true],
  ['123.456.789-08', false],
  ['123.456.789-19', false],
  ['111.111.111-11', false],
  ['11.222.333/0001-81', true],
  ['11222333000181', true],
  ['11.222.333/0001-82', false],
  ['00000000000000', false],
  ['123456789012', false],
  ['', false],
])('the document %p is valid: %p', (document, valid) => {
  expect(Validate.cpfOrCnpj(document)).toBe(valid);
});

test.each([
  ['ana.souza@loja.com.br', true],
  ['josé@loja.com.br', true],
  ['"ana souza"@loja.com', true],
  ['ana@[10.0.0.1]', true],
  ['ana@loja-.com', true],
  ['ana souza@loja.com', false],
  ['.ana@loja.com', false],
  ['ana..souza@loja.com', false],
  ['ana@loja.c', false],
  ['ana@loja.com.', false],
  ['ana@loja', false],
])('the e-mail %p is valid: %p', (email, valid) => {
  // `Validate.email` returns a match or null, not a boolean.
  expect(Boolean(Validate.email(email))).toBe(valid);
});

test('a postal code is only valid with its hyphen', () => {
  // The check only compares the length with 9, and without the hyphen the code has 8 characters.
  expect(['01001-000', '01001000'].map(Validate.cep)).toEqual([true, false]);
});
