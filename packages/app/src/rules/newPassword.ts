import * as v from 'valibot';
import { textsIn } from '~/i18n/textsIn';

const texts = textsIn('common.password_forms');

/** Nothing is trimmed: the password is sent exactly as typed. */
export const newPassword = v.pipe(
  v.string(),
  v.nonEmpty(texts('new_password.validation.required')),
  v.minLength(8, texts('new_password.validation.required_rules')),
);

export const noSpacesMessage = texts('new_password.no_white_space');
export const mismatchMessage = texts('confirm_password.validation.does_not_match');
