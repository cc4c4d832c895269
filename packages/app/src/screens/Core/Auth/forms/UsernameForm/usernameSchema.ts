/*
 * Trims the login name before checking it, so blanks alone are refused.
 */
import * as v from 'valibot';
import { Validate } from '~/utils/validate';

export const usernameSchema = v.object({
  username: v.pipe(
    v.string(),
    v.trim(),
    v.check(Validate.username, 'screen.auth.username_form.validation.invalid_username'),
  ),
});
