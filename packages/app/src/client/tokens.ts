import { gql, type ApolloCache, type TypedDocumentNode } from '@apollo/client';
import { secureStorage } from '../platform/secureStorage';
import type { LocalFields } from './localState';

type Tokens = Pick<LocalFields, 'token' | 'refreshToken'>;

const names = ['token', 'refreshToken'] as const;
const TOKENS: TypedDocumentNode<Tokens, Record<string, never>> = gql(`{ ${names.join(' ')} }`);

/**
 * Puts the tokens of the last run back into the cache, and from then on stores what the screens show: a logout
 * that waits for the network holds after a restart, and one that the gateway refuses brings the tokens back.
 */
export async function keepTokens(cache: ApolloCache) {
  const shown = () => cache.readQuery({ query: TOKENS, optimistic: true, returnPartialData: true });
  const before = shown()?.token;
  const [token, refreshToken] = await Promise.all(names.map(readStored));
  const stored = { token, refreshToken };
  const loggedInMeanwhile = shown()?.token !== before;
  if (stored.token && !loggedInMeanwhile) cache.writeQuery({ query: TOKENS, data: stored });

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
