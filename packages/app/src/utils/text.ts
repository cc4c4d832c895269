/** Removes accents and capitals. */
export const plain = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();

/** Makes a filter for records whose name contains the search text. Capitals and accents are ignored. */
export function matches(search: string) {
  const text = plain(search.trim());
  return ({ name }: { name: string }) => plain(name).includes(text);
}

/** Makes names comparable: "Olho D'Água Grande" becomes "olho-dagua-grande". */
export const slugify = (value: unknown): string =>
  String(value)
    .normalize('NFKD')
    .toLowerCase()
    .trim()
    .replace(/\s+/g, '-')
    .replace(/[^a-z0-9_-]/g, '')
    .replace(/-{2,}/g, '-');

/** The login name as the server expects it: an e-mail address as it is, a document as digits only. */
export function normalizeUsername(text = ''): string {
  const username = text.trim();
  return username.includes('@') ? username : username.replace(/[^\w\s]/g, '');
}

/** "TODOS" becomes "Todos". */
export const sentenceCase = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
