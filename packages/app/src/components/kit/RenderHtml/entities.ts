/** The names of the characters from the no-break space (160) to "ÿ" (255), in order. */
const latin =
  'nbsp iexcl cent pound curren yen brvbar sect uml copy ordf laquo not shy reg macr deg plusmn sup2 sup3 acute ' +
  'micro para middot cedil sup1 ordm raquo frac14 frac12 frac34 iquest Agrave Aacute Acirc Atilde Auml Aring AElig ' +
  'Ccedil Egrave Eacute Ecirc Euml Igrave Iacute Icirc Iuml ETH Ntilde Ograve Oacute Ocirc Otilde Ouml times Oslash ' +
  'Ugrave Uacute Ucirc Uuml Yacute THORN szlig agrave aacute acirc atilde auml aring aelig ccedil egrave eacute ecirc ' +
  'euml igrave iacute icirc iuml eth ntilde ograve oacute ocirc otilde ouml divide oslash ugrave uacute ucirc uuml ' +
  'yacute thorn yuml';

/**
 * Names keep their case, because `Eacute` and `eacute` are different letters. A Latin name's code
 * is 160 plus its place: `nbsp` at 0 is 160 and `iexcl` at 1 is 161, so adding or removing one in
 * the middle would shift all that follow.
 */
const characters = new Map<string, string>([
  ...Object.entries({
    amp: '&',
    lt: '<',
    gt: '>',
    quot: '"',
    apos: "'",
    ndash: '–',
    mdash: '—',
    lsquo: '‘',
    rsquo: '’',
    sbquo: '‚',
    ldquo: '“',
    rdquo: '”',
    bdquo: '„',
    bull: '•',
    hellip: '…',
    euro: '€',
    trade: '™',
    rarr: '→',
    le: '≤',
    ge: '≥',
  }),
  ...latin.split(' ').map((name, place): [string, string] => [name, String.fromCharCode(160 + place)]),
]);

/**
 * Gives an empty text for zero, for half of a surrogate pair and for numbers above 0x10ffff, on
 * which `String.fromCodePoint` would throw.
 */
function characterOf(code: number) {
  const isCharacter = code > 0 && code <= 0x10ffff && (code < 0xd800 || code > 0xdfff);
  return isCharacter ? String.fromCodePoint(code) : '';
}

/** Replaces HTML's names and numbers by their characters: "&ccedil;", "&#231;" and "&#xe7;" become "ç". */
export const decodeEntities = (text: string) =>
  text.replace(/&(?:#x([\da-f]+)|#(\d+)|([a-z][a-z\d]*));/gi, (written, hex, decimal, name) => {
    // The pattern ignores case but the map doesn't, so `&AMP;` stays as written.
    if (name) return characters.get(name) ?? written;
    return characterOf(hex ? Number.parseInt(hex, 16) : Number(decimal));
  });
