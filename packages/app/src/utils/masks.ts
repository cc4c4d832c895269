import { currency } from './currency';
import { emailRegex } from './validate';

type Text = string | null | undefined;

const onlyNumbersRegex = /\D/g;
const onlyNumbers = (text: Text) => (text ?? '').replace(onlyNumbersRegex, '');

/**
 * Lays digits into a shape as far as they go. Punctuation comes only with the digit after it, so deleting
 * backwards never meets a character that returns.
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
 * A login name while it is typed. Only whole documents get their punctuation, since an e-mail address may
 * begin with digits too; one that begins with as many as a document has loses the punctuation again.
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

function phone(text: Text): string {
  const typed = (text ?? '').trim();
  // No area code starts with 0, which many write before it. Only a pasted or stored number can bring its
  // country code: a typed one starts with the mask's "(".
  const prefix = typed.startsWith('(') ? /^0+/ : /^0+|^55(?=\d{10,11}$)/;
  const digits = onlyNumbers(typed).replace(prefix, '');
  const isMobile = digits[2] === '9' || digits.length > 10;
  return fill(isMobile ? '(00) 00000-0000' : '(00) 0000-0000', digits);
}

/** Browsers fill a card's expiry in with the year's four digits. */
const expirationDate = (text: Text) => fill('00/00', onlyNumbers(text).replace(/^(\d\d)20(\d\d)$/, '$1$2'));

export const masks = {
  cpf,
  cnpj,
  username,
  phone,
  cep: masked('00000-000'),
  date: masked('00/00/0000'),
  creditCard: masked('0000 0000 0000 0000 000'),
  expirationDate,
  currency,
  onlyNumbers,
  /** Leaves what names, companies and house numbers are written with: "D'Ávila & Cia.", "12-A", "S/N". */
  noSpecialCharacters: (text: Text) => (text ?? '').replace(/[^A-Za-zÀ-ÖØ-öø-ÿ\d\s'’.&/-]/g, ''),
  capitalize: (text: Text) => (text ?? '').replace(/^./, (first) => first.toUpperCase()),
  emailRegex,
  nameRegex: /^[A-Za-zÀ-ÖØ-öø-ÿ'’.\s-]+$/,
  /** A masked mobile number. The empty text passes: whether a number is needed is the form's own rule. */
  phoneNumber: /^(?:\(\d{2}\) 9 ?\d{4}-\d{4})?$/,
  onlyNumbersRegex,
};
