/*
 * Tests the change of a password at two levels. The table runs the schema alone, with one change
 * at a time to a valid set of values. The second test drives the rendered screen against a test
 * gateway: it meets a mismatch, then a wrong current password, then a lost answer, and ends with
 * the new password in the account and the customer back at the settings.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import * as v from 'valibot';
import { textsIn } from '~/i18n/textsIn';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { ChangePassword } from './ChangePassword';
import { changePasswordSchema } from './changePasswordSchema';

const texts = textsIn('common.password_forms');

test.each([
  [{}, undefined],
  [{ currentPassword: '' }, texts('password.validation.required')],
  [{ newPassword: '' }, texts('new_password.validation.required')],
  [{ newPassword: 'feira12' }, texts('new_password.validation.required_rules')],
  [{ newPassword: 'feira 123' }, texts('new_password.validation.does_not_equals')],
  [{ newPassword: ' nova senha' }, texts('new_password.no_white_space')],
  [{ newPassword: 'nova\tsenha', confirmPassword: 'nova\tsenha' }, undefined],
  [{ confirmPassword: 'nova' }, texts('confirm_password.validation.does_not_match')],
])('the input %j gives the error %s', (change, message) => {
  // These values pass as they stand, so a message can only come from the row's change. A row that
  // changes both new fields keeps them equal, to leave the mismatch out of it.
  const values = { currentPassword: 'feira 123', newPassword: 'nova-senha', confirmPassword: 'nova-senha' };
  // Only the first issue counts, because one change can break several rules. "feira 123" as the
  // new password equals the current one, holds a space and differs from the confirmation; the
  // equality is reported first.
  expect(v.safeParse(changePasswordSchema, { ...values, ...change }).issues?.[0].message).toBe(message);
});

test('a customer changes their password with the current one', async () => {
  const gateway = await openGateway();
  await logInAs();
  const history = [{ name: 'config' }, { name: 'change_password' }];
  const Settings = () => null;
  const screens = { config: Settings, change_password: ChangePassword };
  const { navigation } = await renderScreens(screens, { gateway, history });
  const type = async (label: string, text: string) => {
    const field = await screen.findByLabelText(label);
    await userEvent.clear(field);
    await userEvent.paste(field, text);
  };
  // Asking for an enabled button makes the press wait until the form has been validated.
  const submit = async () =>
    userEvent.press(await screen.findByRole('button', { name: 'Redefinir senha', disabled: false }));

  await type('Nova senha', 'nova-senha');
  await type('Confirme a senha', 'nova-senhas');
  await screen.findByText('As senhas não coincidem.');
  await type('Confirme a senha', 'nova-senha');
  await waitFor(() => expect(screen.queryByText('As senhas não coincidem.')).toBeNull());
  await type('Senha atual', 'feira124');
  await submit();
  await screen.findByText('Senha atual incorreta.');
  // The refused password keeps the button disabled until that field is edited, as the next step
  // does.
  expect(screen.getByRole('button', { name: 'Redefinir senha' })).toBeDisabled();

  await type('Senha atual', 'feira123');
  // The gateway loses this call, and the screen must still report success.
  gateway.control.next({ operation: 'ChangePassword', lose: true });
  await submit();
  await screen.findByText('Senha alterada com sucesso.');
  await waitFor(() => expect(navigation.current?.getCurrentRoute()?.name).toBe('config'));
  expect(gateway.account('pomarim').consumers[0].password).toBe('nova-senha');
});
