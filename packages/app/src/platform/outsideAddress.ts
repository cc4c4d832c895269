/** Pages, phone numbers, letters, chats, app stores and payment apps. Any other scheme may run code or read files. */
const allowed = [
  'http',
  'https',
  'tel',
  'sms',
  'mailto',
  'whatsapp',
  'market',
  'itms-apps',
  'picpay',
] as const;

type OutsideScheme = (typeof allowed)[number];

// Browsers skip blanks and control characters before and inside a scheme: "java\nscript:" runs.
const skipped = /[^!-~]+/g;

/** What stands before an address's first colon; undefined for a path or a bare name. */
export const schemeOf = (address: string | null | undefined) =>
  (address ?? '')
    .replace(skipped, '')
    .match(/^([a-z][a-z\d+.-]*):/i)?.[1]
    .toLowerCase();

/** The scheme of an address that may leave the app, else null. */
export function outsideScheme(address: string | null | undefined): OutsideScheme | null {
  const scheme = schemeOf(address);
  return allowed.find((name) => name === scheme) ?? null;
}

/** Whether a page of the web can be shown at this address. */
export const isPage = (address: string | null | undefined) =>
  ['http', 'https'].includes(outsideScheme(address) ?? '');

/** A page's whole address, also where the server left out how it is fetched; nothing for what is no page. */
export function pageAddress(address: string | null | undefined): string | undefined {
  if (!address || isPage(address)) return address || undefined;
  return /^[\w-]+(\.[\w-]+)+(\/|$)/.test(address) ? `https://${address}` : undefined;
}
