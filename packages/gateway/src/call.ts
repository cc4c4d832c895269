import type { Account } from './account';
import type { Consumer } from './consumer';
import { refuse } from './errors';

/** One operation on its way through the resolvers. */
export interface Call {
  account: Account;
  /** The access token, empty for a guest. */
  token: string;
  /** One run of the app. */
  sessionId: string;
  /** The address under which the caller found the gateway, such as "http://localhost:4000". */
  address: string;
}

/** Answers a root field with its arguments, which the schema has checked. */
type Resolver = (args: never, call: Call) => unknown;
export type Resolvers = Record<string, Resolver>;

/** Null for a guest. An expired token is refused, never taken for a guest: the app renews it and asks again. */
export function consumerOf({ account, token, sessionId }: Call): Consumer | null {
  if (!token) return null;
  const consumer = account.sessions.consumerOf(token, sessionId);
  if (!consumer) throw refuse('Invalid token', { code: 'invalid_token' });
  return consumer;
}

export function requireConsumer(call: Call): Consumer {
  const consumer = consumerOf(call);
  if (!consumer) throw refuse('Entre na sua conta para continuar', { exception: { status: 401 } });
  return consumer;
}
