import * as v from 'valibot';
import type { RecoveryChannel } from '~/hooks/usePasswordRecovery';
import { textsIn } from '~/i18n/textsIn';
import { emailRegex } from '~/utils/validate';

const texts = textsIn('screen.auth.password_recovery_confirm_method_form.validation');

const email = v.pipe(
  v.string(),
  v.trim(),
  v.nonEmpty(texts('email.required')),
  v.email(texts('email.invalid')),
  v.regex(emailRegex, texts('email.invalid')),
);

/** The lengths count the brackets, the blank and the hyphen of "(19) 99155-0101". */
const sms = v.pipe(v.string(), v.minLength(11, texts('sms.invalid')), v.maxLength(16, texts('sms.invalid')));

/** Only the chosen channel's field has to be filled in. */
export const confirmChannelSchema = (channel: RecoveryChannel) =>
  channel === 'email' ? v.object({ email, sms: v.string() }) : v.object({ email: v.string(), sms });
