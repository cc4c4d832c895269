import type { Account, Recovery } from '../account';
import { requireConsumer, type Resolvers } from '../call';
import { refuse } from '../errors';
import { findConsumer } from './consumer';

/** Seconds between two text messages to one phone. */
const smsInterval = 60;

const notFound = () =>
  refuse('Consumer not found', { exception: { name: 'ConsumerNotFoundError', status: 404 } });

function checkCode(account: Account, recovery: Recovery | undefined, code: string): Recovery {
  if (recovery?.code !== code.trim())
    throw refuse('Código inválido', { exception: { name: 'InvalidPhoneValidationError' } });
  if (recovery.expiresAt <= account.now().getTime())
    throw refuse('Código expirado', { exception: { name: 'ExpiredPhoneValidationCodeError' } });
  return recovery;
}

const latestFor = ({ recoveries }: Account, consumerId: string) =>
  [...recoveries.values()].findLast(({ consumer }) => consumer.id === consumerId);

function setPassword({ recoveries }: Account, { id, consumer }: Recovery, password: string) {
  consumer.password = password;
  recoveries.delete(id);
  return { message: 'success' };
}

export const passwordResolvers: Resolvers = {
  passwordRecoveryChannels: () => ({ sms: true, email: true }),

  requestPasswordRecover(
    { email, documentNo, consumerIdentifier }: Record<string, string | null | undefined>,
    { account },
  ) {
    const consumer = findConsumer(account, consumerIdentifier ?? documentNo ?? email ?? '');
    if (!consumer?.email || (email && consumer.email.toLowerCase() !== email.trim().toLowerCase()))
      throw notFound();
    const { code } = account.startRecovery(consumer);
    account.send({ to: consumer.email, subject: 'Sua nova senha', text: `Seu código é ${code}.` });
    return { consumerId: consumer.id, email: consumer.email };
  },

  validatePasswordRecoverToken({ consumerId, token }: { consumerId: string; token: string }, { account }) {
    checkCode(account, latestFor(account, consumerId), token);
    return { consumerId };
  },

  confirmPasswordRecover(
    { consumerId, token, password }: { consumerId: string; token: string; password: string },
    { account },
  ) {
    return setPassword(account, checkCode(account, latestFor(account, consumerId), token), password);
  },

  requestSmsPasswordRecover(
    { consumerIdentifier, phone }: { consumerIdentifier: string; phone: string },
    { account },
  ) {
    const consumer = findConsumer(account, consumerIdentifier);
    if (!consumer?.phone || consumer.phone !== phone.replace(/\D/g, '')) throw notFound();
    const { id, code } = account.startRecovery(consumer);
    account.send({
      to: consumer.phone,
      subject: 'SMS',
      text: `${account.retailer.name}: seu código é ${code}`,
    });
    return { requestId: id, messageSent: true, retryAfter: smsInterval };
  },

  validateSmsPasswordRecover({ requestId, code }: { requestId: string; code: string }, { account }) {
    checkCode(account, account.recoveries.get(requestId), code);
    return { message: 'success' };
  },

  confirmSmsPasswordRecover(
    { requestId, code, password }: { requestId: string; code: string; password: string },
    { account },
  ) {
    return setPassword(account, checkCode(account, account.recoveries.get(requestId), code), password);
  },

  changePassword({ oldPassword, newPassword }: { oldPassword: string; newPassword: string }, call) {
    const consumer = requireConsumer(call);
    if (consumer.password !== oldPassword)
      throw refuse('A senha atual não confere', { exception: { name: 'PasswordNotMatchError' } });
    consumer.password = newPassword;
    return { message: 'success' };
  },
};
