/**
 * Schemes of web pages, phone calls, messages, app stores and payment apps. Any other scheme may run code or read
 * files.
 */
const allowed = [
  'http',
  'https',
  'tel',
  'sms',
  'mailto',
  'whatsapp',
  'market',
  'itms-apps',
  'itms-appss',
  'picpay',
] as const;

type OutsideScheme = (typeof allowed)[number];

// Browsers ignore spaces and control characters before and inside a scheme, so "java\nscript:" would run.
const ignoredCharacters = /[^!-~]+/g;

/** An address's scheme in lower case; undefined for a path or a bare host name. */
export const schemeOf = (address: string | null | undefined) =>
  (address ?? '')
    .replace(ignoredCharacters, '')
    .match(/^([a-z][a-z\d+.-]*):/i)?.[1]
    .toLowerCase();

/** The address's scheme if the app may open it, else null. */
export function outsideScheme(address: string | null | undefined): OutsideScheme | null {
  const scheme = schemeOf(address);
  return allowed.find((name) => name === scheme) ?? null;
}

/** Whether this is the address of a web page. */
export const isPage = (address: string | null | undefined) =>
  ['http', 'https'].includes(outsideScheme(address) ?? '');

/** The full address of a web page. The server may leave out "https://". Undefined for any other address. */
export function pageAddress(address: string | null | undefined): string | undefined {
  if (!address || isPage(address)) return address || undefined;
  return /^[\w-]+(\.[\w-]+)+(\/|$)/.test(address) ? `https://${address}` : undefined;
}
