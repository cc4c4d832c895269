import type { NormalizedCacheObject, StoreObject } from '@apollo/client';
import { pagedFields } from './typePolicies';

/** Raise it when a saved field gets another meaning or shape, and let `recordsOf` translate what was saved before. */
const version = 1;

/** In characters. What is larger is saved without what is quickly fetched again. */
export const sizeLimit = 500_000;

/** Tokens live in secure storage, and a payment card nowhere but in memory. */
const cards = ['cardResponse', 'tokenizedCard'];
const secrets = ['token', 'refreshToken', 'chatbot', 'chatbotToken', ...cards];
/** The next run learns from the gateway which offers are activated: one may come anew under its former id. */
const unsaved = [...secrets, 'activatedOffers'];
const paged = Object.keys(pagedFields);

const isRecord = (value: unknown): value is StoreObject =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const areRecords = (value: unknown): value is NormalizedCacheObject =>
  isRecord(value) && Object.values(value).every(isRecord);

const pick = (record: StoreObject = {}, isWanted: (field: string) => boolean): StoreObject =>
  Object.fromEntries(Object.entries(record).filter(([field]) => isWanted(field)));

function recordsOf(saved: unknown): unknown {
  // Early versions of the app saved the bare records, with the tokens among them.
  if (!isRecord(saved) || !('version' in saved)) return saved;
  return saved.version === version ? saved.records : undefined;
}

/** The records that were saved, or none when they can't be read: then the app begins as on its first start. */
export function readSnapshot(text: string | null): NormalizedCacheObject {
  try {
    const records = recordsOf(JSON.parse(text ?? '{}'));
    if (!areRecords(records)) return {};
    delete records.__META; // notes of the cache for its own clean-up, which the app doesn't use
    return { ...records, ROOT_QUERY: pick(records.ROOT_QUERY, (field) => !cards.includes(field)) };
  } catch {
    return {};
  }
}

/**
 * What can be saved, from everything to the least that a start needs. Paged lists and search results go first, then
 * whatever was asked for with arguments: local fields, the consumer, the company and the full lists of stores and
 * units have none.
 */
export const snapshots: ((records: NormalizedCacheObject) => string)[] = [
  (records) => {
    const ROOT_QUERY = pick(records.ROOT_QUERY, (field) => !unsaved.includes(field));
    return textOf({ ...records, __META: undefined, ROOT_MUTATION: undefined, ROOT_QUERY });
  },
  (records) => textOf(reachable(records, (field) => !paged.includes(nameOf(field)))),
  (records) => textOf(reachable(records, (field) => !paged.includes(field) && field === nameOf(field))),
];

const textOf = (records: NormalizedCacheObject) => JSON.stringify({ version, records });

/** A field's name without the arguments that it is stored under. */
const nameOf = (storedField: string) => storedField.split(/[(:]/, 1)[0];

/** Only these root fields with the records that they lead to, and the company. */
function reachable(
  records: NormalizedCacheObject,
  isWanted: (field: string) => boolean,
): NormalizedCacheObject {
  const root = pick(records.ROOT_QUERY, (field) => !unsaved.includes(field) && isWanted(field));
  const kept: NormalizedCacheObject = { ROOT_QUERY: root };
  const follow = (value: unknown) => {
    if (typeof value !== 'object' || value === null) return;
    if ('__ref' in value) keep(String(value.__ref));
    else Object.values(value).forEach(follow);
  };
  const keep = (id: string) => {
    if (id in kept || !records[id]) return;
    kept[id] = records[id];
    follow(records[id]);
  };
  follow(root);
  keep('Company:{}');
  return kept;
}
