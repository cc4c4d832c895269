/*
 * Combines the shared password rules with a ban on blanks, then compares both fields.
 */
import * as v from 'valibot';
import { newPassword, noSpacesMessage, mismatchMessage } from '~/rules/newPassword';

/**
 * The comparison concerns the whole object; forward attaches its error to confirmPassword, so that
 * the message shows at the repetition.
 */
export const newPasswordSchema = v.pipe(
  v.object({
    newPassword: v.pipe(newPassword, v.excludes(' ', noSpacesMessage)),
    confirmPassword: v.string(),
  }),
  v.forward(
    v.check((values) => values.newPassword === values.confirmPassword, mismatchMessage),
    ['confirmPassword'],
  ),
);
