import { currency } from './currency';
import { emailRegex } from './validate';

type Text = string | null | undefined;

const onlyNumbersRegex = /\D/g;
const onlyNumbers = (text: Text) => (text ?? '').replace(onlyNumbersRegex, '');

/**
 * Puts digits into a shape such as "000.000-00". Punctuation is only added together with the next digit. Otherwise it
 * would come back at once after a backspace.
 */
function fill(shape: string, digits: string): string {
  let filled = '';
  let next = 0;
  for (const place of shape) {
    if (next === digits.length) break;
    filled += place === '0' ? digits[next++] : place;
  }
  return filled;
}

const masked = (shape: string) => (text: Text) => fill(shape, onlyNumbers(text));

const cpf = masked('000.000.000-00');
const cnpj = masked('00.000.000/0000-00');
const document = (text: Text) => (onlyNumbers(text).length > 11 ? cnpj(text) : cpf(text));

/**
 * Formats a login name while it is typed. A document gets its punctuation only once it is complete, because an e-mail
 * address can begin with digits, too. If such an address goes on after as many digits, the punctuation is removed
 * again.
 */
function username(text: Text, acceptsEmail = true): string {
  if (!acceptsEmail) return document(text);

  const typed = text ?? '';
  const isDocument = /^[\d\s./-]*$/.test(typed) && onlyNumbers(typed).length >= 11;
  if (isDocument) return document(typed);

  const before = typed.slice(0, -1);
  const continuesDocument = onlyNumbers(before).length >= 11 && before === document(before);
  return continuesDocument ? onlyNumbers(before) + typed.slice(-1) : typed;
}

/** Brazil's code. 55 is an area code, too, and only the "+" tells them apart. */
const countryCode = /^\+\s*55\s*(?=\D*\d)/;
/** That code while it is being typed, perhaps in front of a number that is there already. */
const begunCountryCode = /^\+5{0,2}\s*(\(\d*(\) [\d-]+)?)?$/;

function phone(text: Text): string {
  const typed = (text ?? '').trimStart().replace(countryCode, '');
  if (begunCountryCode.test(typed)) return typed;
  // Many people write a 0 before the area code, which never starts with 0 itself. Without a "+", the country code can
  // only be there if the number was pasted or stored: a typed number starts with the mask's "(".
  const prefix = typed.startsWith('(') ? /^0+/ : /^0+|^55(?=\d{10,11}$)/;
  const digits = onlyNumbers(typed).replace(prefix, '');
  const isMobile = digits[2] === '9' || digits.length > 10;
  return fill(isMobile ? '(00) 00000-0000' : '(00) 0000-0000', digits);
}

/**
 * The digits of a date. The "/" behind a day or month such as "5" gives it its 0. Behind the caret stands what the mask
 * wrote for another date: there a single digit may be a piece of the year.
 */
function dateDigits(text: Text, caret?: number): string {
  const typed = text ?? '';
  const start = typed.slice(0, caret);
  return onlyNumbers(start.replace(/\b[1-9](?=[\s./-])/g, '0$&') + typed.slice(start.length));
}

const date = (text: Text, caret?: number) => fill('00/00/0000', dateDigits(text, caret));

/** Browsers and many customers write the expiry date with four digits for the year. */
function expirationDate(text: Text, caret?: number): string {
  const digits = dateDigits(text, caret).replace(/^(\d\d)20(\d\d)$/, '$1$2');
  return fill(/^\d\d20\d$/.test(digits) ? '00/000' : '00/00', digits);
}

export const masks = {
  cpf,
  cnpj,
  username,
  phone,
  cep: masked('00000-000'),
  date,
  creditCard: masked('0000 0000 0000 0000 000'),
  expirationDate,
  currency,
  onlyNumbers,
  /** Keeps only the characters of names, companies and house numbers: "D'Ávila & Cia.", "12-A", "S/N". */
  noSpecialCharacters: (text: Text) => (text ?? '').replace(/[^A-Za-zÀ-ÖØ-öø-ÿ\d\s'’.&/-]/g, ''),
  capitalize: (text: Text) => (text ?? '').replace(/^./, (first) => first.toUpperCase()),
  emailRegex,
  nameRegex: /^[A-Za-zÀ-ÖØ-öø-ÿ'’.\s-]+$/,
  /** A formatted mobile number. An empty text is valid, because each form decides whether a number is required. */
  phoneNumber: /^(?:\(\d{2}\) 9 ?\d{4}-\d{4})?$/,
  onlyNumbersRegex,
};
