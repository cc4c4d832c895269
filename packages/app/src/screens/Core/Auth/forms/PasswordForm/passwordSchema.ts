import * as v from 'valibot';

/** The password is sent as it is typed: nothing is cut off when it is chosen, either. */
export const passwordSchema = v.object({
  password: v.pipe(
    v.string(),
    v.check((text) => text.trim() !== '', 'common.password_forms.password.validation.required'),
  ),
  useBiometric: v.boolean(),
});
