/** A web address reduced to its host: "https://www.loja.com.br/" is "loja.com.br". */
export const normalizeHost = (address = ''): string =>
  address.replace('https://', '').replace('www.', '').replace(/\/$/, '');
