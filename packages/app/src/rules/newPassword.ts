import * as v from 'valibot';

const texts = 'common.password_forms';

/** It is sent as it is typed. */
export const newPassword = v.pipe(
  v.string(),
  v.nonEmpty(`${texts}.new_password.validation.required`),
  v.minLength(8, `${texts}.new_password.validation.required_rules`),
);

export const noBlanks = `${texts}.new_password.no_white_space`;
export const notRepeated = `${texts}.confirm_password.validation.does_not_match`;
