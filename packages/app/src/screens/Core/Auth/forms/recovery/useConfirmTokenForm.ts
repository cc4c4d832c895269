/*
 * Runs the step that checks the code: it holds the one-field form, requests codes and turns
 * refusals into messages on the field. The auth context does the requests and keeps the wait for
 * each channel, which is how this hook knows on opening whether an e-mail is still due. A filled
 * code goes to validateCode; success moves on to the new password, and failure leaves the form
 * open for another try.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { useEffect, useEffectEvent } from 'react';
import { useForm } from 'react-hook-form';
import * as v from 'valibot';
import { exceptionNames } from '~/client/graphQLErrors';
import { codeLength } from '~/components/kit/ConfirmationCode/ConfirmationCodeField';
import { textsIn } from '~/i18n/textsIn';
import { useAuth } from '../../AuthProvider';

const texts = textsIn('screen.auth.confirm_token_form.validation');

const confirmTokenSchema = v.object({
  token: v.pipe(v.string(), v.minLength(codeLength, texts('required'))),
});

/**
 * Tells a wrong code from an expired one by the gateway's exception names. Other failures, such as
 * a lost connection, get a general message that doesn't blame the code.
 */
function refusalOf(error: unknown) {
  const names = exceptionNames(error);
  if (names.includes('InvalidPhoneValidationError')) return texts('invalid_code');
  if (names.includes('ExpiredPhoneValidationCodeError')) return texts('expired_code');
  return texts('unexpected_error');
}

export function useConfirmTokenForm() {
  const {
    checkedUser,
    selectedRecoveryChannel: channel,
    passwordRecoveryInfo,
    recoveryRetryAfter,
    requestCodeByEmail,
    requestCodeBySms,
    isRequestingCode,
    validateCode,
    isValidatingCode,
    goOn,
    tellFailure,
  } = useAuth();
  const recoveryTokenForm = useForm({
    resolver: valibotResolver(confirmTokenSchema),
    mode: 'onChange',
    defaultValues: { token: '' },
  });
  const { getValues, resetField, setError, setFocus } = recoveryTokenForm;

  // phones suggest the code of a new message only for the field that has the focus
  useEffect(() => setFocus('token'), [setFocus]);

  // Empties the field first, since digits of the previous code would be in the way of the new one.
  // Failures are reported here and not thrown, so the first e-mail can call this without awaiting
  // it. An SMS repeats the number kept in the context.
  async function onResendCode() {
    resetField('token');
    setFocus('token');
    try {
      await (channel === 'email' ? requestCodeByEmail() : requestCodeBySms(passwordRecoveryInfo.sms ?? ''));
    } catch {
      tellFailure();
    }
  }

  // customers who log in by e-mail come here before any code was sent
  const sendFirstEmail = useEffectEvent(() => {
    // The wait of 0 is what keeps a customer who comes back from the new password from getting a
    // second e-mail: with, say, 40 seconds left, the code already sent is still the one to enter.
    const isDue = checkedUser?.type === 'EMAIL' && channel === 'email' && recoveryRetryAfter.email === 0;
    if (isDue && !isRequestingCode) void onResendCode();
  });
  // Depends on the user alone; with the wait as a dependency, another e-mail would go out each
  // time the countdown reached 0.
  useEffect(() => sendFirstEmail(), [checkedUser]);

  // Gets the code as an argument and compares it with the field after a failure. If 111111 is
  // refused while the field already holds 1234, the late error is dropped.
  async function onFilled(code: string) {
    try {
      await validateCode(channel, code);
      goOn('newPasswordForm');
    } catch (error) {
      // the customer may have typed another code meanwhile
      if (getValues('token') === code)
        setError('token', { message: refusalOf(error) }, { shouldFocus: true });
    }
  }

  return { recoveryTokenForm, onFilled, onResendCode, isResendingCode: isRequestingCode, isValidatingCode };
}
