import * as v from 'valibot';
import { emailRegex, Validate } from '~/utils/validate';

const isUsername = (text: string) => emailRegex.test(text) || Validate.cpfOrCnpj(text);

export const usernameSchema = v.object({
  username: v.pipe(
    v.string(),
    v.trim(),
    v.check(isUsername, 'screen.auth.username_form.validation.invalid_username'),
  ),
});
