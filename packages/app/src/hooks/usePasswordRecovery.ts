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

/** What the steps of a recovery hand on to each other. */
interface PasswordRecoveryInfo {
  consumerId?: string;
  /** Where the gateway sent the code. */
  email?: string | null;
  requestId?: string | null;
  /** The phone number as the customer typed it. */
  sms?: string;
  /** Only once the gateway has accepted it. */
  recoveryCode?: string;
  /** From when on another code may be asked for. */
  emailRetryAt?: number;
  smsRetryAt?: number;
}

/** For text messages the gateway says how long. */
const secondsBetweenEmails = 60;

const inSeconds = (seconds: number) => Date.now() + seconds * 1000;

/** The cache is saved on the device: neither codes nor passwords may pass through it. */
const options = { fetchPolicy: 'no-cache' } as const;

/**
 * Gives a customer a new password who proves by a code from an e-mail or a text message who they are. Whatever
 * fails is thrown.
 */
export function usePasswordRecovery(username: string) {
  const [sendEmail, { loading: isSendingEmail }] = useRequestEmailPasswordRecoverMutation(options);
  const [sendSms, { loading: isSendingSms }] = useRequestSmsPasswordRecoverMutation(options);
  const [validateEmailCode, { loading: isValidatingEmail }] =
    useValidatePasswordRecoverTokenMutation(options);
  const [validateSmsCode, { loading: isValidatingSms }] = useValidateSmsPasswordRecoverMutation(options);
  const [confirmByEmail] = useConfirmPasswordRecoverMutation(options);
  const [confirmBySms] = useConfirmSmsPasswordRecoverMutation(options);

  // by login name: who tries another one has no code for it yet, and needn't wait for one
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
    /** Seconds until another code may be asked for. */
    recoveryRetryAfter: { email: useSecondsUntil(emailRetryAt), sms: useSecondsUntil(smsRetryAt) },

    /** An address that is given has to be the account's. */
    async requestCodeByEmail(email?: string) {
      const account =
        email === undefined ? { consumerIdentifier: username } : { documentNo: username, email };
      const { data } = await sendEmail({ variables: account });
      if (!data?.requestPasswordRecover) throw new Error('The gateway told of no e-mail');
      const { consumerId: id, email: receiver } = data.requestPasswordRecover;
      note({ consumerId: id, email: receiver, emailRetryAt: inSeconds(secondsBetweenEmails) });
    },

    async requestCodeBySms(phone: string) {
      const variables = { consumerIdentifier: username, phone: masks.onlyNumbers(phone) };
      const { data } = await sendSms({ variables });
      if (!data?.requestSmsPasswordRecover) throw new Error('The gateway told of no message');
      const { messageSent, requestId: id, retryAfter } = data.requestSmsPasswordRecover;
      note({
        sms: phone,
        smsRetryAt: inSeconds(retryAfter ?? 0),
        // otherwise the last message's code is still good
        ...(messageSent && { requestId: id }),
      });
    },

    async validateCode(channel: RecoveryChannel, code: string) {
      if (channel === 'email') await validateEmailCode({ variables: { consumerId, token: code } });
      else await validateSmsCode({ variables: { requestId, code } });
      note({ recoveryCode: code });
    },

    /** Uses the accepted code up. */
    async changePassword(channel: RecoveryChannel, password: string) {
      if (channel === 'email') {
        await confirmByEmail({ variables: { consumerId, token: recoveryCode, password } });
      } else {
        await confirmBySms({ variables: { requestId, code: recoveryCode, password } });
      }
    },
  };
}
