import type { NormalizedCacheObject, StoreObject } from '@apollo/client';
import { pagedFields } from './typePolicies';

const version = 1;

/** Tokens live in secure storage, and a payment card nowhere but in memory. */
const cards = ['cardResponse', 'tokenizedCard'];
const secrets = ['token', 'refreshToken', 'chatbot', 'chatbotToken', ...cards];
const paged = Object.keys(pagedFields);

const isRecord = (value: unknown): value is StoreObject =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const pick = (record: StoreObject = {}, isWanted: (field: string) => boolean): StoreObject =>
  Object.fromEntries(Object.entries(record).filter(([field]) => isWanted(field)));

/** The records that were saved, or none when they can't be read. */
export function readSnapshot(text: string | null): NormalizedCacheObject {
  try {
    const saved: unknown = JSON.parse(text ?? '{}');
    // Early versions of the app saved the bare records.
    const records = isRecord(saved) && 'version' in saved ? saved.records : saved;
    if (!areRecords(records)) return {};
    return { ...records, ROOT_QUERY: pick(records.ROOT_QUERY, (field) => !cards.includes(field)) };
  } catch {
    return {};
  }
}

const areRecords = (value: unknown): value is NormalizedCacheObject =>
  isRecord(value) && Object.values(value).every(isRecord);

/**
 * The texts to save, from everything to the least that a start needs. What is quickly fetched again goes first:
 * paged lists and search results, then whatever was asked for with arguments. Local fields, the consumer, the
 * company and the full lists of stores and units have none.
 */
export function* snapshots(records: NormalizedCacheObject): Generator<string> {
  const { ROOT_QUERY, ROOT_MUTATION: _, ...others } = records;
  const root = pick(ROOT_QUERY, (field) => !secrets.includes(field));
  yield textOf({ ...others, ROOT_QUERY: root });

  const withoutLists = pick(root, (field) => !paged.includes(nameOf(field)));
  yield textOf(reachable(others, withoutLists));
  yield textOf(
    reachable(
      others,
      pick(withoutLists, (field) => field === nameOf(field)),
    ),
  );
}

const textOf = (records: NormalizedCacheObject) => JSON.stringify({ version, records });

/** A field's name without the arguments that it is stored under. */
const nameOf = (storedField: string) => storedField.split(/[(:]/, 1)[0];

/** Only the records that the root fields lead to, and the company. */
function reachable(records: NormalizedCacheObject, root: StoreObject): NormalizedCacheObject {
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
