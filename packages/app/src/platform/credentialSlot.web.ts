import type { CredentialSlot } from './credentialSlot';

/** A browser has nothing that only a finger or a face opens, and no other storage of its may hold a password. */
export const credentialSlot: CredentialSlot = {
  biometry: async () => null,
  confirm: () => Promise.reject(new Error('A browser asks for no finger or face')),
  isFilled: async () => false,
  fill: () => Promise.reject(new Error('A browser keeps no credential')),
  read: async () => null,
  empty: async () => {},
};
