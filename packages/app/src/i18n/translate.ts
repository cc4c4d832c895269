import { deviceLanguage } from './deviceLanguage';
import * as languages from '.';
import type { pt } from './pt';

type Entry = string | Entry[] | { [name: string]: Entry };

export type TextParameters = { count?: number; [name: string]: string | number | null | undefined };

type EntryAt<Group, Path> = Path extends `${infer Name}.${infer Rest}`
  ? EntryAt<Name extends keyof Group ? Group[Name] : unknown, Rest>
  : Path extends keyof Group
    ? Group[Path]
    : string;

type PathsIn<Group> = Group extends string
  ? never
  : Group extends readonly unknown[]
    ? `${number}`
    : {
        [Name in keyof Group & (string | number)]: `${Name}` | `${Name}.${PathsIn<Group[Name]>}`;
      }[keyof Group & (string | number)];

/** The key of a text or of a group of texts. */
export type TextKey = PathsIn<typeof pt>;

/**
 * Checks keys at compile time: a text that begins like a key must be one. If a part of the key is only known later, at
 * least one key must fit.
 */
export type Checked<Key> = Key extends TextKey
  ? Key
  : Key extends `${keyof typeof pt}.${string}`
    ? [Extract<TextKey, Key>] extends [never]
      ? never
      : Key
    : Key;

/** The type of a translation: a text, or the group or array that a literal key names. */
type Translation<Key> = Key extends `${string}.${string}` ? EntryAt<typeof pt, Key> : string;

const tables: Partial<Record<string, Entry>> = languages;

const isPlural: Record<string, (count: number) => boolean> = {
  en: (count) => count !== 1,
  pt: (count) => count > 1,
};

function entryAt(table: Entry | undefined, path: string): Entry | undefined {
  let entry = table;
  for (const name of path.split('.')) {
    // ignores inherited properties such as "constructor" and "length"
    if (typeof entry !== 'object' || !Object.prototype.propertyIsEnumerable.call(entry, name))
      return undefined;
    entry = (entry as Record<string, Entry>)[name];
  }
  // A single word such as "web" or "date" is also the name of a whole part of the table. It is returned as a text,
  // because it may be a name that the customer has typed.
  return typeof entry === 'object' && !path.includes('.') ? undefined : entry;
}

/** Whether a text without an entry can only be a misspelt key. The names of a retailer's own menus are free. */
const isKey = (text: string) => /^(\w+\.)+\w+$/.test(text) && Object.hasOwn(languages.pt, text.split('.')[0]);

const decimalMark: Record<string, string> = { pt: ',' };

/** Breaks up what `Text` would take for the marks of a bold part: a customer may have typed it. */
const withoutMarks = (value: string) => value.replace(/\*(?=\*)/g, '*\u2060');

function fill(entry: Entry, parameters: TextParameters, language: string): Entry {
  if (typeof entry === 'string') {
    return entry.replace(/{{\s*(\w+)\s*}}/g, (_, name: string) => {
      const value = parameters[name] ?? '';
      return typeof value === 'number'
        ? String(value).replace('.', decimalMark[language] ?? '.')
        : withoutMarks(value);
    });
  }
  if (Array.isArray(entry)) return entry.map((element) => fill(element, parameters, language));
  return Object.fromEntries(
    Object.entries(entry).map(([name, member]) => [name, fill(member, parameters, language)]),
  );
}

/** Makes the `translate` of one language. Missing texts come from Portuguese. */
export function translatorFor(language: string) {
  const [code = 'pt'] = language.toLowerCase().split(/[-_]/);
  const readingOrder = code === 'pt' ? ['pt'] : [code, 'pt'];

  /**
   * Returns the text for a key. A text that isn't a key is returned unchanged; so is a misspelt key in the shops. With a `count`, the text under the key's
   * "_plural" form is used where the language needs it.
   */
  return function translate<Key extends string>(
    key: Checked<Key> | null | undefined,
    parameters: TextParameters = {},
  ): Translation<Key> {
    const { count } = parameters;
    for (const table of readingOrder) {
      const plural = count !== undefined && isPlural[table]?.(count);
      const entry =
        (plural ? entryAt(tables[table], `${key}_plural`) : undefined) ?? entryAt(tables[table], key ?? '');
      if (entry !== undefined) return fill(entry, parameters, table) as Translation<Key>;
    }
    if (__DEV__ && isKey(key ?? '')) throw new Error(`No text has the key "${key}"`);
    return (key ?? '') as Translation<Key>;
  };
}

export const translate = translatorFor(deviceLanguage());
