/*
 * Runs each row of a table through a mask and then through `caretAfterMask`, and compares the text
 * and the caret together as one string. The rows cover typing, deleting, refused characters and
 * digits that a mask adds by itself.
 */
import { masks } from '~/utils/masks';
import { caretAfterMask } from './caretAfterMask';

const { cpf, cep, date, phone, noSpecialCharacters } = masks;
/**
 * Reads all digits as cents: "R$ 0,012" gives 0012, so 12 / 100 = 0.12, shown as "R$ 0,12".
 */
const money = (text: string) => masks.currency(Number(masks.onlyNumbers(text)) / 100);
const upper = (text: string) => text.toUpperCase();

/** "|" stands for the caret: the text as typed, then as the mask leaves it. */
test.each<[name: string, mask: (text: string, caret: number) => string, typed: string, shown: string]>([
  ['a digit typed at the end', cpf, '1234|', '123.4|'],
  ['a digit typed in the middle', cpf, '1290|3.456.789', '129.0|34.567-89'],
  ['a digit that pushes the last one out', cpf, '120|3.456.789-09', '120|.345.678-90'],
  ['a digit deleted in the middle', cpf, '1|3.456.789-09', '1|34.567.890-9'],
  ['punctuation deleted', cpf, '123|456', '123|.456'],
  ['a blank of a card number deleted', masks.creditCard, '1234|5678', '1234| 5678'],
  ['a letter refused', cep, '130a|00-000', '130|00-000'],
  ['a mobile number that grows a digit', phone, '(19) 99|999-0000', '(19) 99|999-0000'],
  ['a country code begun before a number', phone, '+5|(51) 99155-0707', '+5|(51) 99155-0707'],
  ['a country code typed before a number', phone, '+55|(51) 99155-0707', '|(51) 99155-0707'],
  ['the 0 of a month deleted', date, '12/|4/1990', '12|/41/990'],
  ['a month corrected with its "/"', date, '12/7/|1/977', '12/07|/1977'],
  ['a day corrected with its "/"', date, '1/|1/01/977', '01|/10/1977'],
  ['cents typed', money, 'R$ 0,012|', 'R$ 0,12|'],
  ['a digit typed before the cents', money, 'R$ 1.2349|,56', 'R$ 12.349|,56'],
  ['a sign refused between words', noSpecialCharacters, 'João @|da Silva', 'João |da Silva'],
  ['a letter made a capital', upper, 'ANa| SILVA', 'ANA| SILVA'],
])('the caret stays after %s', (_, mask, typed, shown) => {
  // Once the marker is taken out, its old index is the caret's position in the plain text.
  const text = typed.replace('|', '');
  const masked = mask(text, typed.indexOf('|'));
  // For "12/7/|1/977" the masked text doesn't end in "1/977", so digits are counted: 3 before the
  // caret plus 1 added make 4, which end at index 5, "12/07|/1977".
  const caret = caretAfterMask(text, typed.indexOf('|'), masked);
  expect(`${masked.slice(0, caret)}|${masked.slice(caret)}`).toBe(shown);
});
