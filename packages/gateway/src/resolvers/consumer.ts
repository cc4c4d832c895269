/*
 * Manages consumer accounts: the check before login, sessions, registration, profile changes and
 * deletion requests. `findConsumer` is the shared lookup behind login and the duplicate checks.
 * Consumers are objects in the account's list and are changed in place, so nothing has to be
 * written back. Login and registration both end in `openSession`, which answers with the tokens
 * and the consumer together. Changes to an existing profile apply to the consumer of the call, not
 * to one named in the arguments.
 */
import { randomUUID } from 'node:crypto';
import { Validate } from '~/utils/validate';
import type { Account } from '../account';
import { consumerOf, requireConsumer, type Call, type Resolvers } from '../call';
import type { Consumer } from '../consumer';
import { refuse } from '../errors';
import { newAddress, type AddressInput } from './addresses';

interface AcceptedTerms {
  loyaltyTerms?: { version: string } | null;
  ecommerceTerms?: { version: string } | null;
}

/**
 * Document number and password are not part of it, so the type of an update does not offer them.
 */
type Profile = Partial<
  Pick<Consumer, 'name' | 'email' | 'phone' | 'landline' | 'birthDate' | 'gender' | 'stateRegistration'>
>;

interface Registration extends Profile {
  name: string;
  email: string;
  documentNo: string;
  password: string;
  gender: Consumer['gender'];
  personType: Consumer['personType'];
  addresses: AddressInput[];
}

/** Finds a customer by e-mail address, CPF or CNPJ. */
export function findConsumer({ consumers }: Account, username: string): Consumer | undefined {
  const email = username.trim().toLowerCase();
  // Punctuation is dropped, so "111.222.333-44" is compared as "11122233344". An input with "@" is
  // not tried as a document, otherwise the digits in an e-mail address could be taken for one.
  const documentNo = username.replace(/\D/g, '');
  return consumers.find(
    (consumer) =>
      consumer.email?.toLowerCase() === email || (!email.includes('@') && consumer.documentNo === documentNo),
  );
}

/**
 * Terms that are not sent keep the version accepted before, so either kind can be accepted alone.
 */
function acceptTerms(consumer: Consumer, { loyaltyTerms, ecommerceTerms }: AcceptedTerms) {
  if (loyaltyTerms) consumer.lastAcceptedTermsVersion = loyaltyTerms.version;
  if (ecommerceTerms) consumer.lastEcommerceAcceptedTermsVersion = ecommerceTerms.version;
}

const openSession = (consumer: Consumer, { account, sessionId }: Call) => ({
  ...account.sessions.open(consumer, sessionId),
  consumer,
});

/** "maria@exemplo.com.br" becomes "m***a@exemplo.com.br"; of a phone number only the last four digits remain. */
const hideEmail = (email: string) => email.replace(/^(.).*(.)@/, '$1***$2@');
const hidePhone = (phone: string) => `(**) *****-${phone.slice(-4)}`;

export const consumerResolvers: Resolvers = {
  me: (_, call) => consumerOf(call),

  checkConsumerHasLoginAndPassword({ username }: { username: string }, { account }) {
    const consumer = findConsumer(account, username);
    // An unknown username gets the same shape of answer, with every flag false and both hints
    // null.
    return {
      consumerExists: Boolean(consumer),
      consumerHasPassword: Boolean(consumer?.password),
      consumerHasEmail: Boolean(consumer?.email),
      consumerHasPhone: Boolean(consumer?.phone),
      hashedConsumerEmail: consumer?.email ? hideEmail(consumer.email) : null,
      hashedConsumerPhone: consumer?.phone ? hidePhone(consumer.phone) : null,
    };
  },

  login(
    {
      username,
      password,
      push,
    }: { username: string; password: string; push?: { pushToken?: string } | null },
    call,
  ) {
    const consumer = findConsumer(call.account, username);
    // The exception names let the client tell an unknown consumer from a wrong password.
    if (!consumer) throw refuse('Consumer not found', { exception: { name: 'ConsumerNotFoundError' } });
    // A consumer without a password cannot log in here, even with an empty one.
    if (!consumer.password || consumer.password !== password)
      throw refuse('Senha incorreta', { exception: { name: 'InvalidPasswordError' } });
    if (push?.pushToken) consumer.pushTokens.add(push.pushToken);
    return openSession(consumer, call);
  },

  logout({ refreshToken, pushToken }: { refreshToken: string; pushToken?: string | null }, call) {
    // Logout does not read who is calling, so the device's token is removed from every consumer of
    // the account.
    if (pushToken) for (const { pushTokens } of call.account.consumers) pushTokens.delete(pushToken);
    call.account.sessions.close(refreshToken);
    return { message: 'success' };
  },

  refreshAccessToken({ refreshToken }: { refreshToken: string }, { account, sessionId }) {
    const tokens = account.sessions.renew(refreshToken, sessionId, account.changes.refreshTokensChange);
    if (!tokens) throw refuse('Invalid refresh token');
    return tokens;
  },

  createConsumer({ data, ...terms }: { data: Registration } & AcceptedTerms, call) {
    const { account } = call;
    if (!Validate.cpfOrCnpj(data.documentNo)) throw refuse('CPF ou CNPJ inválido');
    // Either match is enough to refuse: the document and the e-mail address must both be unused.
    if (findConsumer(account, data.documentNo) || findConsumer(account, data.email))
      throw refuse('Já existe uma conta com este documento ou e-mail');
    // The addresses are taken out because they arrive as input and still have to pass through
    // `newAddress`.
    const { addresses, password, ...profile } = data;
    // The order matters. The nulls stand before the profile, so values that were sent replace
    // them. The fields after it cannot be set by the input.
    const consumer: Consumer = {
      id: randomUUID(),
      birthDate: null,
      phone: null,
      landline: null,
      stateRegistration: null,
      lastAcceptedTermsVersion: null,
      lastEcommerceAcceptedTermsVersion: null,
      ...profile,
      password,
      addresses: [],
      deletionRequested: false,
      pushTokens: new Set(),
      messages: [],
    };
    // Only the first address passes true to `newAddress`.
    consumer.addresses = addresses.map((address, index) => newAddress(address, index === 0));
    acceptTerms(consumer, terms);
    // Added last, so a registration that fails in an earlier step leaves no consumer behind.
    account.consumers.push(consumer);
    return openSession(consumer, call);
  },

  updateConsumer({ data, ...terms }: { data: Profile } & AcceptedTerms, call) {
    const consumer = requireConsumer(call);
    const holder = data.email && findConsumer(call.account, data.email);
    // Sending one's own current address again is allowed. Without an e-mail address in the data
    // the check is skipped.
    if (holder && holder !== consumer) throw refuse('This email belongs to another user');
    // A field left out keeps its value, while one sent as null overwrites it.
    Object.assign(consumer, data);
    acceptTerms(consumer, terms);
    return consumer;
  },

  createConsumerDeleteRequest(_, call) {
    const consumer = requireConsumer(call);
    if (consumer.deletionRequested) throw refuse('This user already has a pending delete data request');
    // Only sets a mark. The consumer stays in the account, and a second request is refused.
    consumer.deletionRequested = true;
    return { message: 'success' };
  },
};
