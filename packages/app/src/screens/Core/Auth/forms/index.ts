import type { ComponentType } from 'react';
import type { FormKey } from '../useActiveForm';
import { PasswordForm } from './PasswordForm/PasswordForm';
import { ConfirmTokenForm } from './recovery/ConfirmTokenForm';
import { NewPasswordForm } from './recovery/NewPasswordForm';
import { PasswordRecoveryConfirmMethodForm } from './recovery/PasswordRecoveryConfirmMethodForm';
import { PasswordRecoveryMethodForm } from './recovery/PasswordRecoveryMethodForm';
import { StoreContacts } from './StoreContacts';
import { UsernameForm } from './UsernameForm/UsernameForm';

/** One of them stands in the panel at a time. The forms name each other by key, and never import this module. */
export const forms: Record<FormKey, ComponentType> = {
  usernameForm: UsernameForm,
  passwordForm: PasswordForm,
  passwordRecoveryMethodForm: PasswordRecoveryMethodForm,
  passwordRecoveryConfirmMethodForm: PasswordRecoveryConfirmMethodForm,
  confirmTokenForm: ConfirmTokenForm,
  newPasswordForm: NewPasswordForm,
  storeContacts: StoreContacts,
};
