import type { NormalizedCacheObject, StoreObject } from '@apollo/client';
import { isRecord, isRecordOf, readJson } from '~/utils/readJson';
import { pagedFields } from './typePolicies';

/**
 * Raise this number when a saved field changes its meaning or shape, and let `recordsOf` translate what was saved
 * before.
 */
const version = 1;

/** In characters. A larger state is saved without the parts that are quickly loaded again. */
export const sizeLimit = 500_000;

/** Payment cards are kept in memory only; tokens are in the secure storage. */
const cards = ['cardResponse', 'tokenizedCard'];
const secrets = ['token', 'refreshToken', 'chatbot', 'chatbotToken', ...cards];
/**
 * The gateway tells the next run which offers are activated. A saved note could be wrong by then, because an offer may
 * return under the same id.
 */
const unsaved = [...secrets, 'activatedOffers'];
const paged = Object.keys(pagedFields);

const areRecords = isRecordOf((value): value is StoreObject => isRecord(value));

const pick = (record: StoreObject = {}, isWanted: (field: string) => boolean): StoreObject =>
  Object.fromEntries(Object.entries(record).filter(([field]) => isWanted(field)));

function recordsOf(saved: unknown): unknown {
  // Early versions of the app saved the records without a version, and the tokens with them.
  if (!isRecord(saved) || !('version' in saved)) return saved;
  return saved.version === version ? saved.records : undefined;
}

/** The saved records. If they can't be read there are none, and the app begins as on its first start. */
export function readSnapshot(text: string | null): NormalizedCacheObject {
  const records = recordsOf(readJson(text, isRecord));
  if (!areRecords(records)) return {};
  delete records.__META; // the cache's notes for its own clean-up, which the app doesn't use
  return { ...records, ROOT_QUERY: pick(records.ROOT_QUERY, (field) => !cards.includes(field)) };
}

/**
 * What can be saved, from everything down to the least that a start needs. The second snapshot leaves out paged lists
 * and search results. The third leaves out every field that was requested with arguments; the local fields, the
 * customer, the company and the full lists of stores and units have none.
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

/** A field's name without the arguments, with which the cache stores it. */
const nameOf = (storedField: string) => storedField.split(/[(:]/, 1)[0];

/** Only the wanted root fields, the records that they lead to, and the company. */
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
