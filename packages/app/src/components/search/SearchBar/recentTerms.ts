const most = 5;

/** The newest first. A term that is there already keeps its place. */
export const withTerm = (terms: readonly string[], term: string): string[] =>
  terms.includes(term) ? [...terms] : [term, ...terms].slice(0, most);
