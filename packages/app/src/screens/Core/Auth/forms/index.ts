import type { ComponentType } from 'react';
import type { FormKey } from '../AuthProvider';
import { PasswordForm } from './PasswordForm/PasswordForm';
import { StoreContacts } from './StoreContacts';
import { UsernameForm } from './UsernameForm/UsernameForm';

/** One of them stands in the panel at a time. The forms name each other by key, and never import this module. */
export const forms: Partial<Record<FormKey, ComponentType>> = {
  usernameForm: UsernameForm,
  passwordForm: PasswordForm,
  storeContacts: StoreContacts,
};
