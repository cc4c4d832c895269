/** Schemes that run code, or read the phone's or the page's own files. */
const refused = new Set([
  'javascript',
  'vbscript',
  'data',
  'blob',
  'file',
  'filesystem',
  'content',
  'intent',
  'about',
  'view-source',
]);

// Browsers skip blanks and control characters before and inside a scheme: "java\nscript:" runs.
const skipped = /[^!-~]+/g;

/** The scheme of an address that may leave the app ("https", "tel", a payment app's own), else null. */
export function outsideScheme(address: string | null | undefined): string | null {
  const [, scheme] = (address ?? '').replace(skipped, '').match(/^([a-z][a-z\d+.-]*):/i) ?? [];
  const name = scheme?.toLowerCase();
  return name && !refused.has(name) ? name : null;
}
