/*
 * Checks which messages the schema puts on which field, in the shape of valibot's flatten: a list
 * of messages for each faulty field, or nothing to flatten if the input is valid.
 */
import * as v from 'valibot';
import { textsIn } from '~/i18n/textsIn';
import { newPasswordSchema } from './newPasswordSchema';

const texts = textsIn('common.password_forms');
const unequal = { confirmPassword: [texts('confirm_password.validation.does_not_match')] };

// A tab is accepted where a blank is refused. The last case shows that the comparison still runs
// after the first field has broken a rule, so both fields get their error at once.
test.each([
  ['feira123', 'feira123', undefined],
  ['feira\t123', 'feira\t123', undefined],
  ['feira123', 'feira12', unequal],
  ['feira 123', 'feira 123', { newPassword: [texts('new_password.no_white_space')] }],
  ['feira12', '', { newPassword: [texts('new_password.validation.required_rules')], ...unequal }],
])('a new password %j, repeated as %j', (newPassword, confirmPassword, faults) => {
  const { issues } = v.safeParse(newPasswordSchema, { newPassword, confirmPassword });
  expect(issues && v.flatten<typeof newPasswordSchema>(issues).nested).toEqual(faults);
});
