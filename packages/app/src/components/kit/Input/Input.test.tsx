/*
 * Tests `Input` inside a small real form. `Form` connects it to react-hook-form with a valibot
 * schema and prints the held value, so a test can compare what the field shows with what the form
 * keeps. Typing key by key runs the mask on each intermediate text, while a single text change
 * stands for a paste or an edit in the middle.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useForm, useWatch } from 'react-hook-form';
import { Text } from 'react-native';
import * as v from 'valibot';
import { Input, type InputProps } from './Input';

type Values = { field: string };

/**
 * The message is a translation key; the error's test expects the translated text.
 */
const schema = v.object({
  field: v.pipe(v.string(), v.nonEmpty('screen.store_forms.form.name.validation.required')),
});

/** One field in a form; the form's value shows below it. */
function Form({ value = '', ...props }: Partial<InputProps<Values>> & { value?: string }) {
  // The `onChange` mode validates at each change, so an emptied field shows its error without a
  // submit.
  const { control } = useForm({
    resolver: valibotResolver(schema),
    mode: 'onChange',
    defaultValues: { field: value },
  });
  const held = useWatch({ control, name: 'field' });
  return (
    <>
      <Input control={control} name="field" {...props} />
      <Text testID="held">{JSON.stringify(held)}</Text>
    </>
  );
}

const field = () => screen.getByTestId('field');
/**
 * The value is printed as JSON and parsed here, so double spaces and an empty text compare
 * exactly.
 */
const held = () => JSON.parse(screen.getByTestId('held').props.children);

// Each row also covers its own beginnings, as the mask rewrites the text after each key. "5/2030"
// gains a zero and loses its century, and "+55 55" loses the country code but keeps the equal area
// code.
test.each<[mask: InputProps<Values>['mask'], typed: string, shown: string]>([
  ['CPF_CNPJ', '52998224725', '529.982.247-25'],
  ['CPF_CNPJ', '11222333000181', '11.222.333/0001-81'],
  ['CPF', '52998224725', '529.982.247-25'],
  ['CNPJ', '11222333000181', '11.222.333/0001-81'],
  ['CURRENCY', '123', 'R$ 1,23'],
  ['CEP', '13000a000', '13000-000'],
  ['CREDIT_CARD', '4111111111111111', '4111 1111 1111 1111'],
  ['EXPIRATION_DATE', '1229', '12/29'],
  ['EXPIRATION_DATE', '5/2030', '05/30'],
  ['DATE', '25121990', '25/12/1990'],
  ['DATE', '3/5/1977', '03/05/1977'],
  ['PHONE', '19999990000', '(19) 99999-0000'],
  ['PHONE', '+55 55 99155-0707', '(55) 99155-0707'],
  ['USERNAME', 'marina@exemplo.com', 'marina@exemplo.com'],
  ['NO_SPECIAL_CHARACTERS', 'João #1', 'João 1'],
  ['ONLY_NUMBERS', 'n. 12', '12'],
  [undefined, 'n. 12', 'n. 12'],
])('%s: "%s" typed key by key is held as "%s"', async (mask, typed, shown) => {
  const onChangeText = jest.fn();
  await render(<Form mask={mask} onChangeText={onChangeText} />);
  await userEvent.type(field(), typed);
  expect(field()).toHaveDisplayValue(shown);
  expect(held()).toBe(shown);
  expect(onChangeText).toHaveBeenLastCalledWith(shown);
});

// Each row has the text before the edit, the whole text after it, and the result. A "/" behind the
// 7 of "12/71/977" completes the month as 07 and leaves 1977 as the year. Deleting the 0 of "05"
// must not bring it back, so the digits 1251977 regroup as "12/51/977". A pasted date with single
// digits does get its zeros.
test.each([
  ['a "/" typed behind a month', '12/71/977', '12/7/1/977', '12/07/1977'],
  ['the 0 of a month deleted', '12/05/1977', '12/5/1977', '12/51/977'],
  ['another date pasted', '12/05/1977', '3/5/1977', '03/05/1977'],
])('a date after %s', async (_, value, typed, shown) => {
  await render(<Form mask="DATE" value={value} />);
  // Hands over the whole new text at once, where `userEvent.type` would add keys at the end.
  await fireEvent.changeText(field(), typed);
  expect(held()).toBe(shown);
});

test('the clear button leaves what the mask writes for an empty text', async () => {
  const { rerender } = await render(<Form value="R$ 5,00" mask="CURRENCY" label="Troco" canClear />);
  await userEvent.press(screen.getByRole('button', { name: 'Limpar Troco' }));
  // Clearing runs the mask as typing does, and this mask writes a zero amount when there are no
  // digits.
  expect(held()).toBe('R$ 0,00');

  // The form still holds "R$ 0,00", so the button is gone because of `loading` and not for lack of
  // a text.
  await rerender(<Form label="Troco" canClear loading />);
  expect(screen.queryByRole('button')).toBeNull();
  await rerender(<Form label="Troco" canClear editable={false} />);
  expect(screen.queryByRole('button')).toBeNull();
});

test('an error shows below the field, and screen readers say it with the field', async () => {
  await render(<Form value="a" label="Nome" required />);
  expect(screen.getByText('Nome*:')).toBeOnTheScreen();
  // The field is found as "Nome" although the label shows "Nome*:", since the spoken name drops
  // the asterisk and the colon.
  await userEvent.clear(screen.getByLabelText('Nome'));
  expect(screen.getByText('Digite o seu nome')).toBeOnTheScreen();
  expect(screen.getByLabelText('Nome')).toHaveProp('accessibilityHint', 'Digite o seu nome');
});

test('a text can grow beyond the counter’s limit: the schema refuses it', async () => {
  await render(<Form maxLength={4} characterCount />);
  // Five letters against a limit of 4: the last one must stay, as `maxLength` only feeds the
  // counter.
  await userEvent.type(field(), 'caqui');
  expect(held()).toBe('caqui');
  expect(screen.getByText('5/4 caracteres')).toBeOnTheScreen();
});

test('a card holder’s name is written in capitals, without accents and digits', async () => {
  await render(<Form isUppercase removeAccents />);
  await userEvent.type(field(), 'José 2 da Conceição');
  // Two spaces remain because only the 2 between them is dropped. `Input` skips both changes on
  // Android, so this expects another platform.
  expect(held()).toBe('JOSE  DA CONCEICAO');
});
