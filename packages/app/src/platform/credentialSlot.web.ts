import type { CredentialSlot } from './credentialSlot';

/** Browsers have no storage that only a finger or face opens, and a password must not lie in any other. */
export const credentialSlot: CredentialSlot = {
  biometry: async () => null,
  confirm: () => Promise.reject(new Error('Browsers can’t ask for a finger or face')),
  isFilled: async () => false,
  fill: () => Promise.reject(new Error('Browsers can’t store a credential')),
  read: async () => null,
  empty: async () => {},
};
