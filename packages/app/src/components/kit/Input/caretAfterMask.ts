const isDigit = (character = '') => character >= '0' && character <= '9';
const digitsIn = (text: string) => [...text].filter((character) => isDigit(character)).length;

/** Where the caret belongs once a mask has rewritten the typed text. */
export function caretAfterMask(typed: string, caret: number, masked: string): number {
  const tail = typed.slice(caret);
  if (masked.endsWith(tail)) {
    let at = masked.length - tail.length;
    // Directly after the typed digit. After the punctuation that follows, the delete key would remove only the
    // punctuation, and the mask would write it again.
    if (isDigit(typed[caret - 1])) {
      while (at > 0 && !isDigit(masked[at - 1])) at--;
    }
    return at;
  }

  const added = Math.max(0, digitsIn(masked) - digitsIn(typed)); // the 0 of a month
  let digitsBefore = digitsIn(typed.slice(0, caret)) + added;
  let at = 0;
  while (digitsBefore > 0 && at < masked.length) {
    if (isDigit(masked[at])) digitsBefore--;
    at++;
  }
  return at;
}
