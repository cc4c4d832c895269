import { useState } from 'react';
import { useConfirmPasswordRecoverMutation } from '~/graphql/consumer/confirmPasswordRecover';
import { useConfirmSmsPasswordRecoverMutation } from '~/graphql/consumer/confirmSmsPasswordRecover';
import { useRequestEmailPasswordRecoverMutation } from '~/graphql/consumer/requestEmailPasswordRecover';
import { useRequestSmsPasswordRecoverMutation } from '~/graphql/consumer/requestSmsPasswordRecover';
import { useValidatePasswordRecoverTokenMutation } from '~/graphql/consumer/validatePasswordRecoverToken';
import { useValidateSmsPasswordRecoverMutation } from '~/graphql/consumer/validateSmsPasswordRecover';
import { masks } from '~/utils/masks';
import { useSecondsUntil } from './useSecondsUntil';

export type RecoveryChannel = 'email' | 'sms';

/** The data that the steps of a recovery pass on. */
interface PasswordRecoveryInfo {
  consumerId?: string;
  /** Where the gateway sent the code. */
  email?: string | null;
  requestId?: string | null;
  /** The phone number as the customer typed it. */
  sms?: string;
  /** Set once the gateway has accepted it. */
  recoveryCode?: string;
  /** The times at which the next code may be requested. */
  emailRetryAt?: number;
  smsRetryAt?: number;
}

/** For text messages the gateway tells the waiting time. */
const secondsBetweenEmails = 60;

const inSeconds = (seconds: number) => Date.now() + seconds * 1000;

/** Codes and passwords must not enter the cache, which is saved on the device. */
const options = { fetchPolicy: 'no-cache' } as const;

/**
 * Lets a customer set a new password after they have proved with a code from an e-mail or text message who they are.
 * Errors are thrown.
 */
export function usePasswordRecovery(username: string) {
  const [sendEmail, { loading: isSendingEmail }] = useRequestEmailPasswordRecoverMutation(options);
  const [sendSms, { loading: isSendingSms }] = useRequestSmsPasswordRecoverMutation(options);
  const [validateEmailCode, { loading: isValidatingEmail }] =
    useValidatePasswordRecoverTokenMutation(options);
  const [validateSmsCode, { loading: isValidatingSms }] = useValidateSmsPasswordRecoverMutation(options);
  const [confirmByEmail] = useConfirmPasswordRecoverMutation(options);
  const [confirmBySms] = useConfirmSmsPasswordRecoverMutation(options);

  // One for each login name: a customer who tries another name has no code for it yet, and needn't wait for one.
  const [recoveries, setRecoveries] = useState<Partial<Record<string, PasswordRecoveryInfo>>>({});
  const passwordRecoveryInfo = recoveries[username] ?? {};
  const note = (news: PasswordRecoveryInfo) =>
    setRecoveries((all) => ({ ...all, [username]: { ...all[username], ...news } }));

  const { consumerId = '', emailRetryAt, smsRetryAt, recoveryCode = '' } = passwordRecoveryInfo;
  const requestId = passwordRecoveryInfo.requestId ?? '';

  return {
    passwordRecoveryInfo,
    isRequestingCode: isSendingEmail || isSendingSms,
    isValidatingCode: isValidatingEmail || isValidatingSms,
    /** Seconds until the next code may be requested. */
    recoveryRetryAfter: { email: useSecondsUntil(emailRetryAt), sms: useSecondsUntil(smsRetryAt) },

    /** If `email` is given, it must be the account's own. */
    async requestCodeByEmail(email?: string) {
      const account =
        email === undefined ? { consumerIdentifier: username } : { documentNo: username, email };
      const { data } = await sendEmail({ variables: account });
      if (!data?.requestPasswordRecover) throw new Error('The answer contains no e-mail address');
      const { consumerId: id, email: receiver } = data.requestPasswordRecover;
      note({ consumerId: id, email: receiver, emailRetryAt: inSeconds(secondsBetweenEmails) });
    },

    async requestCodeBySms(phone: string) {
      const variables = { consumerIdentifier: username, phone: masks.onlyNumbers(phone) };
      const { data } = await sendSms({ variables });
      if (!data?.requestSmsPasswordRecover)
        throw new Error('The answer doesn’t tell whether a message was sent');
      const { requestId: id, retryAfter } = data.requestSmsPasswordRecover;
      note({
        sms: phone,
        smsRetryAt: inSeconds(retryAfter ?? 0),
        // without a new id, the last message's code stays valid
        ...(id && { requestId: id }),
      });
    },

    async validateCode(channel: RecoveryChannel, code: string) {
      if (channel === 'email') await validateEmailCode({ variables: { consumerId, token: code } });
      else await validateSmsCode({ variables: { requestId, code } });
      note({ recoveryCode: code });
    },

    /** The accepted code can't be used again after this. */
    async changePassword(channel: RecoveryChannel, password: string) {
      if (channel === 'email') {
        await confirmByEmail({ variables: { consumerId, token: recoveryCode, password } });
      } else {
        await confirmBySms({ variables: { requestId, code: recoveryCode, password } });
      }
    },
  };
}
