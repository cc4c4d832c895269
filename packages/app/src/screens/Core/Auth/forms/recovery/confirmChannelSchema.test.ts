/*
 * Checks the schema for one channel at a time while the other field stays empty, which also shows
 * that the unchosen field raises no error.
 */
import * as v from 'valibot';
import { confirmChannelSchema } from './confirmChannelSchema';

// The number "(19) 99155-0101" has 15 characters and lies within 11 to 16, while "(19) 9915" has 9
// and is refused. "maria@exemplo" fails for want of a top-level domain.
test.each([
  ['email', ' maria@exemplo.com.br ', undefined],
  ['email', '', 'email.required'],
  ['email', 'maria', 'email.invalid'],
  ['email', 'maria@exemplo', 'email.invalid'],
  ['sms', '(19) 99155-0101', undefined],
  ['sms', '(19) 9915', 'sms.invalid'],
] as const)('for a code by %s, the input %j gives the error %s', (channel, text, fault) => {
  const values = { email: '', sms: '', [channel]: text };
  // The messages are text keys, so the part behind "validation." names the broken rule; without
  // issues the whole chain gives undefined.
  const { issues } = v.safeParse(confirmChannelSchema(channel), values);
  expect(issues?.[0].message.split('validation.')[1]).toBe(fault);
});
