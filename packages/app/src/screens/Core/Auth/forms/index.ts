import type { ComponentType } from 'react';
import type { FormKey } from '../useActiveForm';
import { PasswordForm } from './PasswordForm/PasswordForm';
import { ConfirmTokenForm } from './recovery/ConfirmTokenForm';
import { NewPasswordForm } from './recovery/NewPasswordForm';
import { PasswordRecoveryConfirmMethodForm } from './recovery/PasswordRecoveryConfirmMethodForm';
import { PasswordRecoveryMethodForm } from './recovery/PasswordRecoveryMethodForm';
import { StoreContacts } from './StoreContacts';
import { UsernameForm } from './UsernameForm/UsernameForm';

/**
 * The login shows one of these forms at a time. Forms refer to each other by key: importing this module would make a
 * circle.
 */
export const forms: Record<FormKey, ComponentType> = {
  usernameForm: UsernameForm,
  passwordForm: PasswordForm,
  passwordRecoveryMethodForm: PasswordRecoveryMethodForm,
  passwordRecoveryConfirmMethodForm: PasswordRecoveryConfirmMethodForm,
  confirmTokenForm: ConfirmTokenForm,
  newPasswordForm: NewPasswordForm,
  storeContacts: StoreContacts,
};
