/** Without accents and capitals. */
export const plain = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();

/** Whether a name contains what was typed into a search field, however it was typed. */
export function matches(search: string) {
  const text = plain(search.trim());
  return ({ name }: { name: string }) => plain(name).includes(text);
}

/** A text by which names are compared: "Olho D'Água Grande" is "olho-dagua-grande". */
export const slugify = (value: unknown): string =>
  String(value)
    .normalize('NFKD')
    .toLowerCase()
    .trim()
    .replace(/\s+/g, '-')
    .replace(/[^a-z0-9_-]/g, '')
    .replace(/-{2,}/g, '-');

/** The login name that the server is asked about: an e-mail as it stands, a document as its digits. */
export function normalizeUsername(text = ''): string {
  const username = text.trim();
  return username.includes('@') ? username : username.replace(/[^\w\s]/g, '');
}

/** "TODOS" is "Todos". */
export const sentenceCase = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
