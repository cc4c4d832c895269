/*
 * Checks the label's ending with and without the required mark, a translated key, and that an
 * empty or missing label gives undefined.
 */
import { labelText } from './labelText';

test.each([
  ['CPF:', false, 'CPF:'],
  ['CPF', false, 'CPF:'],
  ['Nome completo*:', true, 'Nome completo*:'],
  ['Nome completo*:', false, 'Nome completo*:'],
  ['Entrega: rua', true, 'Entrega rua*:'],
  ['screen.store_forms.form.email.label', true, 'E-mail*:'],
  ['', true, undefined],
  [undefined, false, undefined],
])('the label %j (required: %s) reads %j', (label, required, text) => {
  expect(labelText(label, required)).toBe(text);
});
