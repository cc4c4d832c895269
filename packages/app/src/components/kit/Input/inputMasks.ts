/*
 * Maps each mask name to the function that rewrites the typed text and to the keyboard and
 * autofill settings that go with it. `inputMask` looks an entry up, and `MaskName` is derived from
 * the table's keys, so a new entry is at once a valid name.
 */
import type { TextInputProps } from 'react-native';
import { masks } from '~/utils/masks';

type InputMask = {
  apply: (text: string, caret: number) => string;
  /** The keyboard and the autofill that suit the masked text. */
  hints?: Pick<TextInputProps, 'keyboardType' | 'autoComplete' | 'autoCapitalize' | 'autoCorrect'>;
};

/**
 * Without `as const` the type would widen to `string`, which `keyboardType` doesn't accept.
 */
const digits = { keyboardType: 'number-pad' } as const;

const inputMasks = {
  CPF_CNPJ: { apply: (text) => masks.username(text, false), hints: digits },
  CNPJ: { apply: masks.cnpj, hints: digits },
  CPF: { apply: masks.cpf, hints: digits },
  CURRENCY: { apply: (text) => masks.currency(Number(masks.onlyNumbers(text)) / 100), hints: digits },
  CEP: { apply: masks.cep, hints: { ...digits, autoComplete: 'postal-code' } },
  CREDIT_CARD: { apply: masks.creditCard, hints: { ...digits, autoComplete: 'cc-number' } },
  EXPIRATION_DATE: { apply: masks.expirationDate, hints: { ...digits, autoComplete: 'cc-exp' } },
  DATE: { apply: masks.date, hints: digits },
  PHONE: { apply: masks.phone, hints: { keyboardType: 'phone-pad', autoComplete: 'tel' } },
  USERNAME: {
    // Wrapped to drop the caret: the second argument of `masks.username` is a flag, as CPF_CNPJ
    // shows, and a caret would be taken for it.
    apply: (text) => masks.username(text),
    hints: { autoComplete: 'username', autoCapitalize: 'none', autoCorrect: false },
  },
  NO_SPECIAL_CHARACTERS: { apply: masks.noSpecialCharacters },
  ONLY_NUMBERS: { apply: masks.onlyNumbers, hints: digits },
} satisfies Record<string, InputMask>;

export type MaskName = keyof typeof inputMasks;

export const inputMask = (name?: MaskName): InputMask | undefined => name && inputMasks[name];
