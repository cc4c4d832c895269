export type UsernameType = 'EMAIL' | 'CPF' | 'CNPJ';

/** What kind of login name was sent to the gateway; none for a document of a wrong length. */
export function usernameType(username: string): UsernameType | undefined {
  if (username.includes('@')) return 'EMAIL';
  if (username.length === 11) return 'CPF';
  if (username.length === 14) return 'CNPJ';
  return undefined;
}
