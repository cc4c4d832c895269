/*
 * Checks which inputs usernameSchema accepts and that only outer blanks are removed.
 */
import * as v from 'valibot';
import { usernameSchema } from './usernameSchema';

// 529.982.247-26 differs from the accepted CPF only in its last check digit.
test.each([
  [' Maria@Exemplo.com.br ', 'Maria@Exemplo.com.br'],
  ['529.982.247-25', '529.982.247-25'],
  ['CPF 52998224725', 'CPF 52998224725'],
  ['11.222.333/0001-81', '11.222.333/0001-81'],
  ['529.982.247-26', undefined],
  ['111.111.111-11', undefined],
  ['maria@exemplo', undefined],
  ['   ', undefined],
])('the input "%s" gives the login name %j', (username, output) => {
  const result = v.safeParse(usernameSchema, { username });
  expect(result.success ? result.output.username : undefined).toBe(output);
});
