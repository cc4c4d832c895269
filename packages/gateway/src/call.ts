import type { Account } from './account';
import type { Consumer } from './consumer';
import { refuse } from './errors';

/** Everything that a resolver needs to know about the request. */
export interface Call {
  account: Account;
  /** The access token, empty for a guest. */
  token: string;
  /** Identifies one run of the app. */
  sessionId: string;
  /** The address at which the caller reached the gateway, such as "http://localhost:4000". */
  address: string;
}

/** Answers a root field. The schema has already checked `args`. */
type Resolver = (args: never, call: Call) => unknown;
export type Resolvers = Record<string, Resolver>;

/**
 * Returns null for a guest. An expired token is refused, not treated as a guest's, so that the app renews it and tries
 * again.
 */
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
