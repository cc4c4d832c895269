import { otherNames } from './data/words';
import { plain } from '~/utils/text';

const fillers = new Set(['a', 'o', 'e', 'de', 'da', 'do', 'das', 'dos', 'para']);

/** "limões" is "limao", "papéis" is "papel", "flores" is "flor". */
const singular = (word: string) =>
  word
    .replace(/(oes|aes|aos)$/, 'ao')
    .replace(/([aeou])is$/, '$1l')
    .replace(/ns$/, 'm')
    .replace(/([rz])es$/, '$1')
    .replace(/(...)s$/, '$1');

/** "5kg" is two words, as "5 kg" is. */
export const wordsOf = (text: string): string[] =>
  plain(text)
    .split(/[^a-z0-9]+|(?<=\d)(?=[a-z])/)
    .filter(Boolean)
    .map(singular);

/** The words of a search that say something. */
export function wantedWords(text: string): string[] {
  const words = wordsOf(text);
  const telling = words.filter((word) => !fillers.has(word));
  return telling.length ? telling : words;
}

/**
 * How well a name answers the words of a search; 0 when one of them is neither in it nor in the names of its
 * surroundings. A whole word counts more than a begun one, and the beginning of the name more than the rest.
 */
export function relevanceOf(wanted: readonly string[], name: string, surroundings = ''): number {
  const known = wordsOf(name).map((word) => [word, otherNames[word] ?? word]);
  const around = wordsOf(surroundings);
  let sum = 0;
  for (const word of wanted) {
    const whole = known.findIndex((names) => names.includes(word));
    const begun = known.findIndex((names) => names.some((one) => one.startsWith(word)));
    const isAround = around.some((one) => one.startsWith(word));
    if (begun < 0 && !isAround) return 0;
    const inName = whole === 0 ? 8 : whole > 0 ? 6 : begun === 0 ? 4 : begun > 0 ? 2 : 0;
    sum += inName + Number(isAround);
  }
  return sum;
}
