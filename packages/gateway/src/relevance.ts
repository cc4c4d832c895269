import { synonyms } from './data/searchWords';
import { plain } from '~/utils/text';

const fillers = new Set(['a', 'o', 'e', 'de', 'da', 'do', 'das', 'dos', 'para']);

/** "limões" gives "limao", "papéis" gives "papel", "flores" gives "flor". */
const singular = (word: string) =>
  word
    .replace(/(oes|aes|aos)$/, 'ao')
    .replace(/([aeou])is$/, '$1l')
    .replace(/ns$/, 'm')
    .replace(/([rz])es$/, '$1')
    .replace(/(...)s$/, '$1');

/** Splits a text into singular words. "5kg" counts as two words, like "5 kg". */
export const wordsOf = (text: string): string[] =>
  plain(text)
    .split(/[^a-z0-9]+|(?<=\d)(?=[a-z])/)
    .filter(Boolean)
    .map(singular);

/** The words of a search without "de", "para" and the like, unless there are no others. */
export function wantedWords(text: string): string[] {
  const words = wordsOf(text);
  const meaningful = words.filter((word) => !fillers.has(word));
  return meaningful.length ? meaningful : words;
}

/** `whole` is the searched word's position in the name, `begun` that of a word that starts with it; -1 for none. */
function scoreInName(whole: number, begun: number): number {
  if (whole === 0) return 8;
  if (whole > 0) return 6;
  if (begun === 0) return 4;
  return begun > 0 ? 2 : 0;
}

/**
 * How well a name fits the words of a search. 0 if one of them is neither in the name nor in `surroundings`, such as
 * the names of its department and section.
 */
export function relevanceOf(wanted: readonly string[], name: string, surroundings = ''): number {
  const known = wordsOf(name).map((word) => [word, synonyms[word] ?? word]);
  const around = wordsOf(surroundings);
  let sum = 0;
  for (const word of wanted) {
    const whole = known.findIndex((names) => names.includes(word));
    const begun = known.findIndex((names) => names.some((one) => one.startsWith(word)));
    const isAround = around.some((one) => one.startsWith(word));
    if (begun < 0 && !isAround) return 0;
    sum += scoreInName(whole, begun) + Number(isAround);
  }
  return sum;
}
