import { masks } from '~/utils/masks';
import type { CheckedUser } from '../../AuthProvider';

/** A login name as the customer knows it, such as "CPF 529.982.247-25". */
export function usernameFound({ type, username }: Pick<CheckedUser, 'type' | 'username'>): string {
  if (type === 'CPF') return `CPF ${masks.cpf(username)}`;
  if (type === 'CNPJ') return `CNPJ ${masks.cnpj(username)}`;
  return type === 'EMAIL' ? `E-mail ${username}` : username;
}
