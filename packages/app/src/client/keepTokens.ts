import type { ApolloCache, TypedDocumentNode } from '@apollo/client';
import { oneTabAtATime } from '~/platform/oneTabAtATime';
import { secureStorage } from '~/platform/secureStorage';
import { gql } from './gql';
import { REFRESH_TOKEN_QUERY, TOKEN_QUERY, type LocalFields } from './localState';
import { timeLimits } from './requestContext';
import { sessionCount } from './tokens';

type Shown = Pick<LocalFields, 'token' | 'refreshToken'> & { me: { id: string } | null };

const SHOWN: TypedDocumentNode<Shown, Record<string, never>> = gql('{ token refreshToken me { id } }');

/** `customer` is the id of the customer whose tokens these are. */
const names = ['token', 'refreshToken', 'customer'] as const;
type Session = Record<(typeof names)[number], string | null>;

/** What this tab last read from the storage or wrote there. Another browser tab may have changed it since. */
let kept: Session = { token: null, refreshToken: null, customer: null };
/** The `sessionCount` to which `kept` belongs. */
let keptCount = sessionCount.value;
let writing = Promise.resolve();

let areRecordsOthers = false;
/**
 * Whether the last run has saved the records of another customer than that of the tokens. It happens when somebody else
 * logs in in another browser tab, and this one saves its records later.
 */
export const hadOthersRecords = () => areRecordsOthers;

/**
 * Puts the tokens of the last run back into the cache, and from then on stores the tokens that the screens see. So a
 * logout that still waits for the network holds after a restart, and one that the gateway refuses brings the tokens
 * back.
 */
export async function keepTokens(cache: ApolloCache) {
  const shownToken = () => cache.readQuery({ query: TOKEN_QUERY, optimistic: true })?.token;
  const before = shownToken();
  kept = await readAll();
  const { token, refreshToken, customer } = kept;
  const hasLoggedInMeanwhile = shownToken() !== before;
  if (token && !hasLoggedInMeanwhile) {
    const saved = cache.readQuery({ query: SHOWN, returnPartialData: true })?.me?.id;
    areRecordsOthers = Boolean(saved && customer && saved !== customer);
    // at once, because the tokens would be stored as the other's
    if (areRecordsOthers) cache.evict({ id: 'ROOT_QUERY', fieldName: 'me' });
    cache.writeQuery({ query: TOKEN_QUERY, data: { token } });
    if (refreshToken) cache.writeQuery({ query: REFRESH_TOKEN_QUERY, data: { refreshToken } });
    keptCount = sessionCount.value;
  }

  cache.watch({
    query: SHOWN,
    optimistic: true,
    returnPartialData: true,
    immediate: true,
    callback({ result }) {
      const shown: Session = {
        token: result?.token || null,
        refreshToken: result?.refreshToken || null,
        customer: (result?.token && result.me?.id) || null,
      };
      const count = sessionCount.value;
      writing = writing.then(() => store(shown, count));
    },
  });
}

/** Resolves when the tokens that the screens see are stored. */
export const whenTokensStored = () => writing;

/** The tokens that another browser tab has received for the same customer since this tab last looked. */
export async function tokensOfOtherTab() {
  await writing;
  const stored = await readAll();
  const { token, refreshToken, customer } = stored;
  if (!token || token === kept.token || !customer || customer !== kept.customer) return undefined;
  kept = stored;
  return { accessToken: token, refreshToken: refreshToken ? { token: refreshToken } : null };
}

/** Whether the customer has logged out in another browser tab, or somebody else has logged in there. */
export async function isOthersSession() {
  await writing;
  return (await readAll()).customer !== kept.customer;
}

const readAll = () =>
  oneTabAtATime('tokens', timeLimits.storedTokens, async (): Promise<Session> => {
    const [token, refreshToken, customer] = await Promise.all(names.map(readStored));
    return { token, refreshToken, customer };
  });

async function readStored(name: string): Promise<string | null> {
  try {
    return await secureStorage.read(name);
  } catch (error) {
    console.warn('The session could not be read', error);
    return null;
  }
}

async function store(shown: Session, count: number) {
  // When a page starts, the tokens are in the cache before the customer's record, and may even be renewed before it.
  if (shown.token && count === keptCount) shown.customer ??= kept.customer;
  if (names.every((name) => shown[name] === kept[name])) return;
  const isNewLogin = Boolean(shown.customer) && shown.customer !== kept.customer;
  await oneTabAtATime('tokens', timeLimits.storedTokens, async () => {
    try {
      // Somebody else may have logged in in another tab. This tab must neither log them out nor replace their tokens by
      // renewed ones of its own customer.
      if (isNewLogin || (await secureStorage.read('customer')) === kept.customer)
        await Promise.all(names.map((name) => storeOne(name, shown[name])));
      kept = shown;
      keptCount = count;
    } catch (error) {
      console.warn('The session could not be stored', error);
    }
  });
}

const storeOne = (name: string, value: string | null) =>
  value ? secureStorage.write(name, value) : secureStorage.remove(name);
