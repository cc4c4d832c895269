import * as v from 'valibot';

const texts = 'common.password_forms';

/** The password is sent as it is typed. */
export const newPasswordSchema = v.pipe(
  v.object({
    newPassword: v.pipe(
      v.string(),
      v.nonEmpty(`${texts}.new_password.validation.required`),
      v.minLength(8, `${texts}.new_password.validation.required_rules`),
      v.excludes(' ', `${texts}.new_password.no_white_space`),
    ),
    confirmPassword: v.string(),
  }),
  v.forward(
    v.check(
      ({ newPassword, confirmPassword }) => newPassword === confirmPassword,
      `${texts}.confirm_password.validation.does_not_match`,
    ),
    ['confirmPassword'],
  ),
);
