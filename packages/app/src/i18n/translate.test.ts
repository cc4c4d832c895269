/*
 * Holds translators against texts of the real Portuguese and English tables, so rewording a text
 * quoted here breaks a test too. The cases follow a call through its steps: choosing the table,
 * the plural form, the fallback to Portuguese, filling in the parameters, and what happens when no
 * entry is found. Most tests share the two translators below, which works because a translator
 * keeps nothing between calls.
 */
import { translatorFor } from './translate';

const portuguese = translatorFor('pt-BR');
const english = translatorFor('en-US');

// "de" has no table, so its lookup finds nothing and the reading order ["de", "pt"] moves on to
// Portuguese.
test.each([
  ['pt-BR', 'pt', 'Hoje'],
  ['en-US', 'en', 'Today'],
  ['en', 'en', 'Today'],
  ['de-DE', 'pt', 'Hoje'],
])('a phone set to %s reads the %s table', (language, code, today) => {
  const translate = translatorFor(language);
  expect(translate('lang')).toBe(code);
  expect(translate('date.today')).toBe(today);
});

// `__DEV__` is on here, so a text wrongly taken for a key would throw. "menu.ofertas" has the
// shape of a key, but "menu" is no part of the Portuguese table; "date." ends in a dot and fails
// the pattern.
test.each([
  'Leite integral 1 L',
  'R$ 1.234,56',
  'Obs.: sem lactose. Obrigada!',
  'Arroz {{tipo}} 1',
  'menu.ofertas',
  'date.',
  // a property that every object has, and a whole part of the table
  'constructor',
  'date',
])('"%s" is no key and comes back unchanged', (text) => {
  // Only entries of the table are filled, so {{tipo}} stays although a value for it is passed.
  expect(portuguese(text, { tipo: 'branco' })).toBe(text);
  expect(english(text)).toBe(text);
});

test.each([
  'screen.no_such_screen.title',
  'date.weekdays.8',
  'lang.0',
  // properties that every object or array has
  'errors.toString',
  'date.weekdays.length',
])('the misspelt key "%s" is an error in development, and shows as it is in the shops', (key: string) => {
  expect(() => portuguese(key)).toThrow(key);
  // `translate` reads `__DEV__` on each call, so the translator made earlier notices the change.
  jest.replaceProperty(globalThis as unknown as { __DEV__: boolean }, '__DEV__', false);
  expect(portuguese(key)).toBe(key);
  jest.restoreAllMocks();
});

test('a misspelt key doesn’t compile', () => {
  // As a const this keeps its literal type, which lets the compiler check the joined key.
  const texts = 'screen.checkout.summary';
  // @ts-expect-error no such key
  expect(() => portuguese('screen.cart.titel')).toThrow('titel');
  // @ts-expect-error no such key in this group
  expect(() => portuguese(`${texts}.titel`)).toThrow('titel');
});

test('without a key the text is empty', () => {
  expect([portuguese(undefined), portuguese(null), portuguese('')]).toEqual(['', '', '']);
});

test.each([
  [0, '0 cupom', '0 coupons'],
  [1, '1 cupom', '1 coupon'],
  [2, '2 cupons', '2 coupons'],
])('%i coupons are counted as each language counts', (count, inPortuguese, inEnglish) => {
  // Zero is where the rules differ: Portuguese takes the plural above 1, English for everything
  // but 1.
  expect(portuguese('screen.green_coupon.coupons', { count })).toBe(inPortuguese);
  expect(english('screen.green_coupon.coupons', { count })).toBe(inEnglish);
});

test('a text that English lacks is in Portuguese, with the Portuguese plural', () => {
  expect(english('screen.club_sales.titles.club')).toBe(portuguese('screen.club_sales.titles.club'));
  // The plural rule belongs to the table being read, not to the phone: 0 is plural in English, but
  // the text is found in the Portuguese table, where 0 is singular.
  expect(english('screen.coupons_wallet.section_title.available_coupon', { count: 0 })).toBe(
    '0 CUPOM DISPONÍVEL',
  );
});

test('parameters are inserted as they are, and a missing one is empty', () => {
  expect(portuguese('component.web_header.header_middle.hello_message', { name: 'Zé & <b>$&</b>' })).toBe(
    'Olá, Zé & <b>$&</b>',
  );
  // The text is filled in a single pass, so a placeholder inside a value isn't filled again.
  expect(portuguese('component.product_expiration_tag.tag', { date: '{{date}}' })).toBe('VAL {{date}}');
  expect(portuguese('component.club.offer.header.discount_percentage', { value: 10 })).toBe('Desconto');
  expect(portuguese('screen.cart.totalizer_labels.service_charge', { percentage: 2.5 })).toMatch('2,5%');
  expect(english('screen.cart.totalizer_labels.service_charge', { percentage: 2.5 })).toMatch('2.5%');
  expect(portuguese('screen.auth.confirm_token_form.button_label')).toBe('Reenviar código ');
});

test('a key can give a whole group or array, with parameters', () => {
  expect(portuguese('component.club.unit_selected')).toEqual({
    store_title: 'Sua Loja:',
    offers: 'produto(s) em oferta na loja ',
  });
  // The double stars come from the table's text; a pair inside the value would be split by an
  // invisible character.
  expect(
    portuguese('screen.cashback_main.header.disclaimer_activated.messages', { value: 'R$ 5,00' })[1],
  ).toContain('**R$ 5,00**');
  expect(portuguese('date.weekdays.7')).toBe('Feriados');
});
