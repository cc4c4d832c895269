import * as v from 'valibot';
import { newPassword, noBlanks, notRepeated } from '~/rules/newPassword';

export const newPasswordSchema = v.pipe(
  v.object({ newPassword: v.pipe(newPassword, v.excludes(' ', noBlanks)), confirmPassword: v.string() }),
  v.forward(
    v.check((values) => values.newPassword === values.confirmPassword, notRepeated),
    ['confirmPassword'],
  ),
);
