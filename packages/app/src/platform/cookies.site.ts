/** Thirty days, in seconds. */
const lifetime = 2_592_000;
const attributes = 'path=/; SameSite=Lax; Secure';

export function readCookie(name: string): string | null {
  const found = document.cookie.split('; ').find((entry) => entry.startsWith(`${name}=`));
  try {
    return found ? decodeURIComponent(found.slice(name.length + 1)) : null;
  } catch {
    return null; // another program has written it
  }
}

/** Null removes the cookie. */
export function writeCookie(name: string, value: string | null, maxAge = lifetime) {
  document.cookie = `${name}=${encodeURIComponent(value ?? '')}; max-age=${value === null ? 0 : maxAge}; ${attributes}`;
}
