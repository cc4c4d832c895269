const maxTerms = 5;

/** Puts a new term first. A term that is already in the list keeps its position. */
export const withTerm = (terms: readonly string[], term: string): string[] =>
  terms.includes(term) ? [...terms] : [term, ...terms].slice(0, maxTerms);
