import * as v from 'valibot';

/** Blanks at the ends of a password belong to it, so it isn't trimmed. */
export const passwordSchema = v.object({
  password: v.pipe(
    v.string(),
    v.check((text) => text.trim() !== '', 'common.password_forms.password.validation.required'),
  ),
  useBiometric: v.boolean(),
});
