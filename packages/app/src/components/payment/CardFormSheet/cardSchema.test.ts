/*
 * Checks the form's rules field by field, then the conversion to the bank's card and back. Each
 * case changes one value of a valid card, so a message can only come from that value.
 */
import * as v from 'valibot';
import { translate } from '~/i18n/translate';
import { cardOf, creditValidation, valuesOf, type CardValues } from './cardSchema';

// Months count from zero, so today is 15 May 2026. That makes `05/26` still valid, `04/26` expired
// and a birthday on `15/05/2026` one day too late.
beforeAll(() => void jest.useFakeTimers({ now: new Date(2026, 4, 15) }));
afterAll(() => void jest.useRealTimers());

/**
 * Valid as it stands, with accents and a digit in the name to show that `holderName` removes them.
 */
const card: CardValues = {
  card_number: '4111 1111 1111 1111',
  name: 'João d’Ávila 3',
  expiration_date: '05/26',
  cvv: '123',
  cpf: '529.982.247-25',
  birthday: '14/05/2026',
  installments: '3x sem juros',
  saveCard: false,
};

/**
 * Collects all messages, so an expected list of one also proves that a field reports just its
 * first fault.
 */
const faults = (values: Partial<CardValues>) =>
  (v.safeParse(creditValidation, { ...card, ...values }).issues ?? []).map(({ message }) =>
    translate(message),
  );

test.each<[Partial<CardValues>, string | null]>([
  [{}, null],
  [{ card_number: '' }, 'Informe o número do cartão.'],
  [{ card_number: '4111 1111 1111 111' }, 'O número do cartão está incompleto.'],
  [{ card_number: '4111 1111 1111 1112' }, 'Número de cartão inválido.'],
  [{ card_number: '3056 9309 0259 04' }, null],
  [{ name: 'JOAO ' }, 'Informe nome e sobrenome, como no cartão.'],
  [{ expiration_date: '05' }, 'Informe o mês e o ano.'],
  [{ expiration_date: '04/26' }, 'Data inválida ou vencida.'],
  [{ expiration_date: '13/30' }, 'Data inválida ou vencida.'],
  [{ cvv: '12' }, 'Mínimo de 3 números.'],
  [{ cvv: 'abc' }, 'Mínimo de 3 números.'],
  [{ cpf: '529.982.247-26' }, 'CPF ou CNPJ inválido.'],
  [{ birthday: '14/05' }, 'Data inválida.'],
  [{ birthday: '31/02/1990' }, 'Data inválida.'],
  [{ birthday: '12/07/0197' }, 'Data inválida.'],
  [{ birthday: '15/05/2026' }, 'A data precisa ser anterior a hoje.'],
  [{ installments: '' }, 'Escolha as parcelas.'],
])('%j', (values, fault) => expect(faults(values)).toEqual(fault ? [fault] : []));

test('the bank gets the card in its own spelling, and the form gets it back', () => {
  expect(cardOf(card)).toEqual({
    cardNumber: '4111 1111 1111 1111',
    holderName: 'JOAO D’AVILA',
    holderBirthDate: '2026-05-14',
    holderDocument: '529.982.247-25',
    securityCode: '123',
    expiryMonth: 5,
    expiryYear: 2026,
  });
  // Needs only the two dates, as these change their format on the way.
  expect(valuesOf(cardOf(card))).toMatchObject({ expiration_date: '05/26', birthday: '14/05/2026' });
});
