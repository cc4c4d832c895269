/*
 * Validates the three password fields together. Rules that compare fields or look for spaces
 * follow the object, and `v.forward` puts their issues under one field, where the form can show
 * them. Their order decides which message comes first: being unchanged precedes spaces, and both
 * precede the mismatch.
 */
import * as v from 'valibot';
import { textsIn } from '~/i18n/textsIn';
import { newPassword, noSpacesMessage, mismatchMessage } from '~/rules/newPassword';

const texts = textsIn('common.password_forms');

/** Blanks at the ends of a password belong to it, so nothing is trimmed. */
export const changePasswordSchema = v.pipe(
  v.object({
    currentPassword: v.pipe(v.string(), v.nonEmpty(texts('password.validation.required'))),
    newPassword,
    confirmPassword: v.string(),
  }),
  v.forward(
    v.check(
      (values) => values.newPassword !== values.currentPassword,
      texts('new_password.validation.does_not_equals'),
    ),
    ['newPassword'],
  ),
  v.forward(
    v.check((values) => !values.newPassword.includes(' '), noSpacesMessage),
    ['newPassword'],
  ),
  v.forward(
    v.check((values) => values.newPassword === values.confirmPassword, mismatchMessage),
    ['confirmPassword'],
  ),
);
