/*
 * Checks isProfileComplete with persons and companies that lack single fields, with and without
 * required personal data.
 */
import { isProfileComplete } from './isProfileComplete';

const person = { personType: 'NATURAL', phone: '1', birthDate: '1988-04-12', gender: 'F' } as const;
const company = { personType: 'LEGAL', phone: '1', email: 'a@b.c', name: 'Ipê' } as const;
/**
 * Spread before the row's profile, so fields that the row leaves out are null and its own values
 * win.
 */
const nothing = { phone: null, birthDate: null, gender: null, email: null, name: null };

// With the flag off, a bare person passes, but a company without a phone fails.
test.each([
  [person, true, true],
  [{ ...person, phone: '' }, true, false],
  [{ ...person, birthDate: null }, true, false],
  [{ ...person, gender: null }, true, false],
  [{ personType: 'NATURAL' } as const, false, true],
  [company, true, true],
  [{ ...company, phone: null }, false, false],
  [{ ...company, email: '' }, true, false],
  [{ ...company, name: null }, true, false],
])(
  'the profile %j, with personal data required: %s, is complete: %s',
  (consumer, requiresPersonalData, isComplete) => {
    expect(isProfileComplete({ ...nothing, ...consumer }, requiresPersonalData)).toBe(isComplete);
  },
);
