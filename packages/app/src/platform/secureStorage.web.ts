import { timeLimit } from '~/utils/timeLimit';
import type { SecureStorage } from './secureStorage';

interface Entry {
  iv: BufferSource;
  encrypted: BufferSource;
}

const encryption = 'AES-GCM';

const answerTo = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/** Milliseconds. In some browsers a database never opens and never fails either, and the app waits for it. */
const longestWait = 3000;

let database: Promise<IDBDatabase> | undefined;

function openDatabase() {
  const request = indexedDB.open('secure-storage', 1);
  request.onupgradeneeded = () => {
    request.result.createObjectStore('keys');
    request.result.createObjectStore('entries');
  };
  return answerTo(request);
}

async function open(store: 'keys' | 'entries') {
  database ??= openDatabase();
  return (await timeLimit(longestWait, database)).transaction(store, 'readwrite').objectStore(store);
}

let keptKey: Promise<CryptoKey> | undefined;

/** The browser stores the key and encrypts with it, but doesn't reveal it, not even to this app. */
function encryptionKey() {
  keptKey ??= readKey().catch((error: unknown) => {
    keptKey = undefined;
    throw error;
  });
  return keptKey;
}

async function readKey(): Promise<CryptoKey> {
  // before `open`, because a transaction of the database ends while anything else is awaited
  const fresh = await crypto.subtle.generateKey({ name: encryption, length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  const keys = await open('keys');
  const kept: CryptoKey | undefined = await answerTo(keys.get(encryption));
  if (!kept) await answerTo(keys.add(fresh, encryption));
  return kept ?? fresh;
}

export const secureStorage: SecureStorage = {
  async read(name) {
    const entry: Entry | undefined = await answerTo((await open('entries')).get(name));
    if (!entry) return null;
    const key = await encryptionKey();
    const secret = await crypto.subtle.decrypt({ name: encryption, iv: entry.iv }, key, entry.encrypted);
    return new TextDecoder().decode(secret);
  },

  async write(name, secret) {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const key = await encryptionKey();
    const encrypted = await crypto.subtle.encrypt(
      { name: encryption, iv },
      key,
      new TextEncoder().encode(secret),
    );
    await answerTo((await open('entries')).put({ iv, encrypted } satisfies Entry, name));
  },

  remove: async (name) => answerTo((await open('entries')).delete(name)),
};
