import type { ApolloCache, TypedDocumentNode } from '@apollo/client';
import { secureStorage } from '~/platform/secureStorage';
import { gql } from './gql';
import { REFRESH_TOKEN_QUERY, TOKEN_QUERY, type LocalFields } from './localState';

type Tokens = Pick<LocalFields, 'token' | 'refreshToken'>;

const names = ['token', 'refreshToken'] as const;
const TOKENS: TypedDocumentNode<Tokens, Record<string, never>> = gql(`{ ${names.join(' ')} }`);

/**
 * Puts the tokens of the last run back into the cache, and from then on stores what the screens show: a logout
 * that waits for the network holds after a restart, and one that the gateway refuses brings the tokens back.
 */
export async function keepTokens(cache: ApolloCache) {
  const shownToken = () => cache.readQuery({ query: TOKEN_QUERY, optimistic: true })?.token;
  const before = shownToken();
  const [token, refreshToken] = await Promise.all(names.map(readStored));
  const hasLoggedInMeanwhile = shownToken() !== before;
  if (token && !hasLoggedInMeanwhile) {
    cache.writeQuery({ query: TOKEN_QUERY, data: { token } });
    if (refreshToken) cache.writeQuery({ query: REFRESH_TOKEN_QUERY, data: { refreshToken } });
  }

  const stored = { token, refreshToken };
  let writing = Promise.resolve();
  cache.watch({
    query: TOKENS,
    optimistic: true,
    returnPartialData: true,
    immediate: true,
    callback({ result }) {
      for (const name of names) {
        const value = result?.[name] || null;
        if (value === stored[name]) continue;
        stored[name] = value;
        writing = writing.then(() => store(name, value));
      }
    },
  });
}

async function readStored(name: string): Promise<string | null> {
  try {
    return await secureStorage.read(name);
  } catch (error) {
    console.warn('The session could not be read', error);
    return null;
  }
}

async function store(name: string, value: string | null) {
  try {
    await (value ? secureStorage.write(name, value) : secureStorage.remove(name));
  } catch (error) {
    console.warn('The session could not be stored', error);
  }
}
