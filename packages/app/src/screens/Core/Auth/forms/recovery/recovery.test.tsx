/*
 * Plays the password recovery through the real login screen against a gateway opened for each
 * test. The helpers at the top each perform one step the way a customer would, by test ID or by
 * the visible Portuguese label, and must be called in the order of the forms: name, channel,
 * contact, code, password. Tests then look at the visible text, at the requests the gateway has
 * recorded or at the account it holds. Failures are staged with control.next, which makes the next
 * request of the named operation fail.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import type { Gateway } from '../../../../../../../gateway/src/gateway';
import { openGateway } from '~/testing/renderWithGateway';
import { elsewhere, giveName, openAuth, press } from '../../testing';

let gateway: Gateway;
// Opened anew before each test, since the tests change passwords and contacts and count requests.
beforeEach(async () => void (gateway = await openGateway()));

const requests = (operation: string) => gateway.control.requests({ operation });
const message = (text: string | RegExp) => screen.findByText(text);

/**
 * Ends at the form after the password form, which for an account with both contacts is the choice
 * of channel.
 */
async function forgetPassword(username: string) {
  await openAuth({ redirecting: 'true' }, gateway);
  await giveName(username);
  await press('Esqueci minha senha');
}

/**
 * Clears the field first, because a refused address or number stays in it and the new text would
 * be added behind it.
 */
async function confirmChannel(text: string) {
  const field = await screen.findByTestId('recoveyMethodInput');
  await userEvent.clear(field);
  await userEvent.paste(field, text);
  await press('Avançar');
}

/**
 * Presses no button: the last digit submits the code. A refused code remains in the field and is
 * cleared first.
 */
async function giveCode(code: string) {
  const field = await screen.findByTestId('recoveryTokenInput');
  await userEvent.clear(field);
  await userEvent.paste(field, code);
}

/**
 * Enters the same password in both fields, as the button is enabled only when they match.
 */
async function choosePassword(password: string) {
  await userEvent.paste(await screen.findByTestId('newPasswordFormInput'), password);
  await userEvent.paste(screen.getByTestId('enterAgainNewPasswordFormInput'), password);
  await press('Salvar e entrar');
}

test('a customer sets a new password by SMS, and returns to the screen that asked for the login', async () => {
  await forgetPassword('52998224725');
  await press('Receber por SMS');
  await confirmChannel('19999990000');
  await message('Este celular não é o do seu cadastro.');
  await confirmChannel('19991550101');

  await message(/para o número \(19\) 99155-0101/);
  // The countdown may already have ticked once by the time of the check, so 59 is accepted too.
  expect(screen.getByRole('button', { name: /Reenviar código (60|59)/ })).toBeDisabled();
  await giveCode('111111');
  await message('Código incorreto. Confira e tente novamente.');
  await giveCode('654321');
  await message('Este código venceu. Peça um novo.');

  // only the phone's clock moves on: the gateway sends no second message so soon, and the first code stays valid
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 61_000);
  // The clock now stands 61 seconds ahead, past the wait of 60, so the button becomes enabled and
  // press finds it. A number behind the label then shows that a new wait has begun.
  await press('Reenviar código');
  await screen.findByRole('button', { name: /Reenviar código \d+/ });
  now.mockRestore();
  // Three requests: the wrong number, the right one and the resend.
  expect(requests('RequestSmsPasswordRecover')).toHaveLength(3);
  await giveCode('123456');

  await choosePassword('nova-senha');
  expect(await elsewhere()).toBe('Maria Oliveira orders');
  // Reads the account itself, because the login alone wouldn't show which password was stored.
  expect(gateway.account('pomarim').consumers[0].password).toBe('nova-senha');
});

// Each case gives a way in which the right code reaches the field while the refused digits are
// still there, so the text is longer than one code.
test.each<[way: string, enter: (field: ReturnType<typeof screen.getByTestId>) => Promise<void>]>([
  [
    'is typed behind it, faster than the field empties',
    async (field) => {
      // Sends 1111111, 11111112 and so on up to 111111123456, as if the six old digits had stayed
      // in the field between the keystrokes.
      for (const end of [1, 2, 3, 4, 5, 6])
        await fireEvent.changeText(field, `111111${'123456'.slice(0, end)}`);
    },
  ],
  [
    'is pasted behind the digits before the pressed one',
    async (field) => {
      // The press chooses a digit by its horizontal position, here with two digits in front of it.
      // The pasted text therefore arrives as "11" followed by "123456".
      await fireEvent(field, 'pressIn', { nativeEvent: { locationX: 120 } });
      await fireEvent.changeText(field, '11123456');
    },
  ],
])('after a refused code, the right one %s', async (_, enter) => {
  await forgetPassword('maria@exemplo.com.br');
  await press('Receber por e-mail');
  await giveCode('111111');
  await message('Código incorreto. Confira e tente novamente.');
  await enter(screen.getByTestId('recoveryTokenInput'));
  await screen.findByTestId('newPasswordFormInput');
  // Comparing the whole list proves that no mixture of old and new digits, such as 111112, was
  // sent in between.
  const sent = requests('ValidatePasswordRecoverToken').map(({ variables }) => variables.token);
  expect(sent).toEqual(['111111', '123456']);
});

// Here the request itself fails, so the same code has to be submitted a second time although its
// digits haven't changed.
test('a code whose check has failed can be pasted again', async () => {
  await forgetPassword('maria@exemplo.com.br');
  await press('Receber por e-mail');
  gateway.control.next({ operation: 'ValidatePasswordRecoverToken', error: { message: 'Fora do ar' } });
  await giveCode('123456');
  await message('Não foi possível confirmar o código. Tente novamente.');
  // The failed code is still in the field, and the pasted copy comes behind it.
  await fireEvent.changeText(screen.getByTestId('recoveryTokenInput'), '123456123456');
  expect(await screen.findByTestId('newPasswordFormInput')).toBeOnTheScreen();
});

test('a code by SMS counts even if the gateway says that it sent none', async () => {
  const { fetch } = gateway;
  // Passes each request on and alters only the flag in the body. Giving the response as the second
  // argument keeps its status and headers.
  gateway.fetch = async (...request) => {
    const response = await fetch(...request);
    return new Response(
      (await response.text()).replace('"messageSent":true', '"messageSent":false'),
      response,
    );
  };
  await forgetPassword('52998224725');
  await press('Receber por SMS');
  await confirmChannel('19991550101');
  await giveCode('123456');
  expect(await screen.findByTestId('newPasswordFormInput')).toBeOnTheScreen();
});

// For this customer the contact form is left out, and the code form requests the first e-mail when
// it opens.
test('a customer who logs in by e-mail gets one code there without asking for it', async () => {
  await forgetPassword('maria@exemplo.com.br');
  await press('Receber por e-mail');
  await message(/para o e-mail maria@exemplo.com.br/);
  await giveCode('123456');
  await screen.findByTestId('newPasswordFormInput');
  // Back leads to the code form, which mounts again. The wait from the first e-mail is still
  // running, so no second one is requested, as the count at the end confirms.
  await press('Voltar');
  await giveCode('123456');

  // Only the login fails, after the password has been changed. The form has to remember that,
  // because the code can't be used for a second change.
  gateway.control.next({ operation: 'Login', error: { message: 'Fora do ar' } });
  await choosePassword('nova-senha');
  await message(/erro inesperado/);
  // the password is changed already: only the login is repeated
  await press('Salvar e entrar');
  expect(await elsewhere()).toBe('Maria Oliveira orders');
  expect(requests('ConfirmPasswordRecover')).toHaveLength(1);
  expect(requests('RequestEmailPasswordRecover')).toHaveLength(1);
});

// A customer without a password goes from the login name straight into the recovery. The title
// shows where the skip ends: the contacts, one of the two contact forms, or the choice.
test.each([
  ['neither', {}, 'Precisa de ajuda?'],
  ['an e-mail address alone', { email: 'ana@exemplo.com.br' }, 'Confirme o e-mail do seu cadastro:'],
  ['a phone alone', { phone: '19991550303' }, 'Confirme o celular do seu cadastro:'],
  ['both', { email: 'ana@exemplo.com.br', phone: '19991550303' }, 'Crie sua senha'],
])('a customer without a password who has given %s', async (_, contacts, title) => {
  const ana = gateway.account('pomarim').consumers.find(({ id }) => id === 'ana')!;
  // Empties both contacts before it adds those of the case, so that nothing is left of the
  // account's own. With {} neither remains.
  Object.assign(ana, { email: '', phone: null }, contacts);
  await openAuth({}, gateway);
  // The document number is used as login name, so a lone e-mail address still has to be confirmed.
  await giveName(ana.documentNo);
  expect(await message(title)).toBeOnTheScreen();
});

// Each link for a wrong contact leads to the other channel, so two of them return to SMS. Back
// then goes to the choice rather than through the forms in between.
test('a customer switches between SMS and e-mail, and from there to the shop’s contacts', async () => {
  await forgetPassword('52998224725');
  await press('Receber por SMS');
  await press('Esse não é meu celular');
  await press('Esse não é meu e-mail');
  await press('Voltar');
  await press('Receber por e-mail');
  await press('Fale com a loja');
  await press('Voltar para a senha');
  expect(await screen.findByTestId('loginInputPasswordForm')).toBeOnTheScreen();
});

test('a recovery asks for no password, but a customer who has gone back from it can log in', async () => {
  // Without the channels the recovery can't start, so the customer stays at the login name and the
  // same button tries again.
  gateway.control.next({ operation: 'PasswordRecoveryChannels', error: { message: 'Fora do ar' } });
  await openAuth({ form: 'recovery' }, gateway);
  await giveName('40291576885');
  await message(/erro inesperado/);
  await press('Avançar');
  await message('Como você quer recuperar sua senha?');
  // The first step back leads from the choice to the password form, the second to the login name.
  // After that the wish for a recovery no longer applies, and the next name is asked for its
  // password.
  for (const _ of [1, 2]) await press('Voltar');
  await userEvent.clear(await screen.findByTestId('loginInputUsernameForm'));
  await giveName('52998224725');
  expect(await screen.findByTestId('loginInputPasswordForm')).toBeOnTheScreen();
});

// Logging in by document number makes both channels ask for the contact. After the failure the
// button is pressed again without new input, so the field has to keep its text.
test.each([
  ['e-mail', 'RequestEmailPasswordRecover', 'maria@exemplo.com.br'],
  ['SMS', 'RequestSmsPasswordRecover', '19991550101'],
])('a failed request for a code by %s can be repeated', async (way, operation, contact) => {
  gateway.control.next({ operation, error: { message: 'Fora do ar' } });
  await forgetPassword('52998224725');
  await press(`Receber por ${way}`);
  await confirmChannel(contact);
  await message(/erro inesperado/);
  await press('Avançar');
  expect(await screen.findByTestId('recoveryTokenInput')).toBeOnTheScreen();
});

// The wait after Maria's code is still running when João asks for his; it must not hold back the
// request for another account.
test('another login name gets its own code without waiting', async () => {
  await forgetPassword('maria@exemplo.com.br');
  await press('Receber por e-mail');
  await message(/para o e-mail maria/);
  // Three steps back: from the code to the choice, to the password and to the login name.
  for (const _ of [1, 2, 3]) await press('Voltar');
  await userEvent.clear(await screen.findByTestId('loginInputUsernameForm'));
  await giveName('joao@exemplo.com.br');
  await press('Esqueci minha senha');
  await press('Receber por e-mail');
  expect(await message(/para o e-mail joao/)).toBeOnTheScreen();
});
