/*
 * Handles password recovery by email and by text message, and the change of a known password. Both
 * recovery paths run in the same order: a request starts a recovery and sends the code, an
 * optional check tests the code, and the confirmation tests it again and sets the password. The
 * recoveries kept in the account link these calls. The email path finds its recovery through the
 * consumer's id, the text message path through the id returned by the request.
 */
import type { Account, Recovery } from '../account';
import { requireConsumer, type Resolvers } from '../call';
import { refuse } from '../errors';
import { findConsumer } from './consumer';

/**
 * Every message contains the same code, so that developers don't need a phone. The expired code is never sent: it is
 * there to be tried.
 */
const sampleCodes = { valid: '123456', expired: '654321' };

/**
 * How long a code works after it was sent, in milliseconds: ten minutes.
 */
const lifetime = 10 * 60 * 1000;
/** The shortest time between two text messages to one customer, in milliseconds. */
const smsInterval = 60 * 1000;

/**
 * Both request methods throw this same error whether the consumer is unknown or the contact
 * details don't match.
 */
const notFound = () =>
  refuse('Consumer not found', { exception: { name: 'ConsumerNotFoundError', status: 404 } });

/**
 * Returns the recovery so that the confirming methods can pass it straight to setPassword. It
 * changes nothing, so a code can be validated first and confirmed afterwards.
 */
function checkCode(account: Account, recovery: Recovery | undefined, code: string): Recovery {
  // A missing recovery makes this undefined, so it is reported as an invalid code, just like a
  // wrong one. Spaces around the code are ignored.
  const isKnown = recovery && Object.values(sampleCodes).includes(code.trim());
  if (!isKnown) throw refuse('Código inválido', { exception: { name: 'InvalidPhoneValidationError' } });
  // The sample expired code fails here whatever the age of the recovery. For the valid one the
  // limit itself is too late: a code sent at 12:00:00 is refused from 12:10:00 on.
  if (code.trim() === sampleCodes.expired || recovery.sentAt + lifetime <= account.now().getTime())
    throw refuse('Código expirado', { exception: { name: 'ExpiredPhoneValidationCodeError' } });
  return recovery;
}

/**
 * A Map keeps its insertion order, so the last match is the recovery started most recently. The
 * result is undefined if the consumer has none on this channel.
 */
const latestFor = ({ recoveries }: Account, consumerId: string, channel: Recovery['channel']) =>
  [...recoveries.values()].filter((one) => one.consumer.id === consumerId && one.channel === channel).at(-1);

/**
 * Deletes the recovery along with setting the password, so the same request can't be confirmed
 * twice.
 */
function setPassword({ recoveries }: Account, { id, consumer }: Recovery, password: string) {
  consumer.password = password;
  recoveries.delete(id);
  return { message: 'success' };
}

export const passwordResolvers: Resolvers = {
  passwordRecoveryChannels: (_, { account }) => ({
    sms: true,
    email: true,
    ...account.changes.recoveryChannels,
  }),

  requestPasswordRecover(
    { email, documentNo, consumerIdentifier }: Record<string, string | null | undefined>,
    { account },
  ) {
    const consumer = findConsumer(account, consumerIdentifier ?? documentNo ?? email ?? '');
    // The consumer may have been found by document number, so an email that is also given must
    // belong to the same consumer, ignoring case and outer spaces. A consumer without an email has
    // nowhere to receive the code.
    if (!consumer?.email || (email && consumer.email.toLowerCase() !== email.trim().toLowerCase()))
      throw notFound();
    account.startRecovery(consumer, 'email');
    const text = `Seu código é ${sampleCodes.valid}.`;
    account.send({ to: consumer.email, subject: 'Sua nova senha', text });
    return { consumerId: consumer.id, email: consumer.email };
  },

  validatePasswordRecoverToken({ consumerId, token }: { consumerId: string; token: string }, { account }) {
    checkCode(account, latestFor(account, consumerId, 'email'), token);
    return { consumerId };
  },

  confirmPasswordRecover(
    { consumerId, token, password }: { consumerId: string; token: string; password: string },
    { account },
  ) {
    return setPassword(account, checkCode(account, latestFor(account, consumerId, 'email'), token), password);
  },

  requestSmsPasswordRecover(
    { consumerIdentifier, phone }: { consumerIdentifier: string; phone: string },
    { account },
  ) {
    const consumer = findConsumer(account, consumerIdentifier);
    if (!consumer?.phone || consumer.phone !== phone.replace(/\D/g, '')) throw notFound();
    // Without an earlier message, -Infinity makes the wait negative, so the first request passes.
    // If the last message went out 45 seconds ago, the wait is 15,000 ms and retryAfter is 15;
    // part seconds are rounded up so that the customer never retries too early.
    const lastSent = latestFor(account, consumer.id, 'sms')?.sentAt ?? -Infinity;
    const wait = lastSent + smsInterval - account.now().getTime();
    if (wait > 0) return { requestId: null, messageSent: false, retryAfter: Math.ceil(wait / 1000) };

    const { id } = account.startRecovery(consumer, 'sms');
    const text = `${account.retailer.name}: seu código é ${sampleCodes.valid}`;
    account.send({ to: consumer.phone, subject: 'SMS', text });
    return { requestId: id, messageSent: true, retryAfter: smsInterval / 1000 };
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
