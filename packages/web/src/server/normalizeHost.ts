/** The bare host of a domain as retailers write it: with a protocol, a "www." or a slash at its end. */
export const normalizeHost = (domain = '') =>
  domain.replace('https://', '').replace('www.', '').replace(/\/$/, '');
