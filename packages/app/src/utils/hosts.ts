/** The host of a web address: "https://www.loja.com.br/" gives "loja.com.br". */
export const normalizeHost = (address = ''): string =>
  address.replace('https://', '').replace('www.', '').replace(/\/$/, '');
