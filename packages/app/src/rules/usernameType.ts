export type UsernameType = 'EMAIL' | 'CPF' | 'CNPJ';

/** The kind of a login name that was sent to the gateway. Undefined for a document of the wrong length. */
export function usernameType(username: string): UsernameType | undefined {
  if (username.includes('@')) return 'EMAIL';
  if (username.length === 11) return 'CPF';
  if (username.length === 14) return 'CNPJ';
  return undefined;
}
