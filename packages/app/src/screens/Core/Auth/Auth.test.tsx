/*
 * Runs the whole login screen against a test gateway and checks where the customer ends up, which
 * messages show and what the phone keeps. A test usually opens the screen, gives a login name and
 * a password, and then compares the place reached. An answer that has to fail or be held is queued
 * on the gateway before the step that asks for it, so some tests create the gateway first and hand
 * it to openAuth. The phone's credential slot is replaced by one that works on the shared
 * mockPhone object.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { client } from '~/client/client';
import type { BiometricCredential, CredentialSlot } from '~/platform/credentialSlot';
import { openGateway } from '~/testing/renderWithGateway';
import { elsewhere, giveName, openAuth, press } from './testing';

/** The phone's biometry, what it has stored, and whether the owner confirms the prompt. */
const mockPhone = {
  knows: null as 'fingerprint' | null,
  ownerAgrees: true,
  prompts: 0,
  slot: null as BiometricCredential | null,
};
// Jest moves this call above the imports and lets the factory use outer variables only if their
// names start with "mock". The factory may run before mockPhone has its value, so mockPhone is
// read inside the methods and not while the slot is built.
jest.mock('~/platform/credentialSlot', () => {
  // Counts before it looks at the owner's decision, so a cancelled prompt is counted as well.
  const prompt = async () => {
    mockPhone.prompts++;
    if (!mockPhone.ownerAgrees) throw new Error('Cancelled');
  };
  const credentialSlot: CredentialSlot = {
    biometry: async () => mockPhone.knows,
    confirm: prompt,
    isFilled: async () => mockPhone.slot !== null,
    fill: async (credential) => void (mockPhone.slot = credential),
    // The slot is read only after the prompt has resolved. A refusal rejects the promise, and the
    // credential isn't handed out.
    read: async () => prompt().then(() => mockPhone.slot),
    empty: async () => void (mockPhone.slot = null),
  };
  return { credentialSlot };
});

const maria = { username: '52998224725', password: 'feira123' };

// Changes the one object that the mocked slot refers to. This hook runs before the one inside the
// describe block, so the fingerprint set there survives the reset.
beforeEach(() => Object.assign(mockPhone, { knows: null, ownerAgrees: true, prompts: 0, slot: null }));

/** Lets the held answers arrive, and waits long enough to see a wrong reaction to them. */
async function answerLate({ control }: Gateway) {
  control.release();
  // The wait runs inside act, so state updates caused by the released answers are applied before
  // the test goes on to look at the screen.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
}

/**
 * Waits for the password field, because the password form opens only once the look-up of the login
 * name has been answered.
 */
async function givePassword(password: string) {
  await userEvent.paste(await screen.findByTestId('loginInputPasswordForm'), password);
  await press('Entrar');
}

test('a guest logs in by CPF and returns to the screen that asked for it, even if they submit twice', async () => {
  const { gateway } = await openAuth();
  await giveName('52998224725');
  expect(await screen.findByText(/CPF 529.982.247-25/)).toBeOnTheScreen();

  const password = screen.getByTestId('loginInputPasswordForm');
  await fireEvent.changeText(password, 'feira123');
  // Both calls happen in one act, before a new render could show the button as loading. The guard
  // against a second login therefore has to work without a render in between.
  await act(async () => {
    password.props.onSubmitEditing();
    password.props.onSubmitEditing();
  });
  expect(await elsewhere()).toBe('Maria Oliveira orders');
  // without a push token, because this phone has none
  expect(gateway.control.requests({ operation: 'Login' })[0].variables).toEqual(maria);
});

test.each([
  ['the menu', { redirecting: true }, 'Maria Oliveira orders'],
  ['nowhere', {}, 'Maria Oliveira tab_menu tab_home'],
])('a login opened from %s ends on the right screen', async (_, params, place) => {
  await openAuth(params);
  // The blanks around the address don't count: usernameSchema trims the input before checking it.
  await giveName(' maria@exemplo.com.br ');
  await givePassword('feira123');
  expect(await elsewhere()).toBe(place);
});

// The place shows what the registration received. CPF and CNPJ arrive as digits only, so
// 123.456.789-09 becomes 12345678909, while the e-mail address keeps its capital letter.
test.each([
  ['123.456.789-09', 'Guest register CPF 12345678909'],
  ['Nova@exemplo.com.br', 'Guest register EMAIL Nova@exemplo.com.br'],
  ['11.444.777/0001-61', 'Guest register CNPJ 11444777000161'],
])('the unknown login name %s leads to the registration, which receives it', async (username, place) => {
  await openAuth();
  await giveName(username);
  expect(await elsewhere()).toBe(place);
});

test('a failed look-up keeps the login name, and a late answer opens nothing', async () => {
  const gateway = await openGateway();
  gateway.control.next({ operation: 'CheckConsumerHasLoginAndPassword', error: { message: 'Fora do ar' } });
  await openAuth({}, gateway);
  await giveName('nova@exemplo.com.br');
  expect(await screen.findByText(/erro inesperado/)).toBeOnTheScreen();

  // The second look-up is sent without typing the name again, which works only if the failure left
  // it in the field. An unknown name would lead to the registration, so ending on the orders shows
  // that the late answer was dropped.
  gateway.control.next({ operation: 'CheckConsumerHasLoginAndPassword', hold: true });
  await press('Avançar');
  await press('Voltar');
  await answerLate(gateway);
  expect(await elsewhere()).toBe('Guest orders');
});

test('an answer opens nothing once the customer has gone back', async () => {
  const gateway = await openGateway();
  await openAuth({}, gateway);
  // Each round leaves while its answer is held. The second round needs the first form again, so it
  // would get stuck if the late recovery answer had opened another form.
  for (const [operation, ask] of [
    ['PasswordRecoveryChannels', () => press('Esqueci minha senha')],
    ['Login', () => givePassword('feira123')],
  ] as const) {
    await giveName('bruno@exemplo.com.br');
    gateway.control.next({ operation, hold: true });
    await ask();
    await press('Voltar');
    await answerLate(gateway);
    // The first form is filled in again with the checked name, so it is emptied before the next
    // round enters it.
    await userEvent.clear(screen.getByTestId('loginInputUsernameForm'));
  }
  // This customer's profile is incomplete, so a late login answer that was still acted on would
  // have opened the sheet with this title.
  expect(screen.queryByText('Complete seu cadastro')).toBeNull();
});

test('an incomplete profile is completed first, and nobody is logged in before', async () => {
  await openAuth();
  await giveName('bruno@exemplo.com.br');
  await givePassword('feira123');
  await press('Fechar');
  // The login has been answered by now, but the customer reaches the client's cache only through
  // finishLogin, which waits for the sheet to be confirmed.
  expect(JSON.stringify(client.extract())).not.toContain('Bruno');
  await press('Entrar');
  await press('Atualizar meus dados');
  expect(await elsewhere()).toBe('Bruno Lima my_profile config');
});

test('a wrong password shows an error under its field', async () => {
  await openAuth();
  await giveName('maria@exemplo.com.br');
  await givePassword('feira124');
  expect(await screen.findByText('Senha incorreta.')).toBeOnTheScreen();
});

// The gateway gives the same error in both rows. Only the password differs, and isWrongPassword
// looks at it too, so the short one is reported as wrong although the request failed.
test.each([
  ['feira123', /erro inesperado/],
  ['1234', 'Senha incorreta.'], // too short to be anybody's password
])('a failed login with the password "%s" shows the message %s', async (password, message) => {
  const gateway = await openGateway();
  gateway.control.next({ operation: 'Login', error: { message: 'Fora do ar' } });
  await openAuth({}, gateway);
  await giveName('maria@exemplo.com.br');
  await givePassword(password);
  expect(await screen.findByText(message)).toBeOnTheScreen();
});

test('the blanks in a password are sent, too', async () => {
  const { gateway } = await openAuth();
  // Gives the account a password with blanks at both ends, which has to be entered unchanged to
  // match.
  gateway.account('pomarim').consumers[0].password = ' feira 123 ';
  await giveName('maria@exemplo.com.br');
  await givePassword(' feira 123 ');
  expect(await elsewhere()).toBe('Maria Oliveira orders');
});

test('the login can open on the shop’s contacts, and closes from there', async () => {
  // No login name has been checked here, so the back button of the contacts leaves the login and
  // doesn't open another form.
  await openAuth({ form: 'contacts' });
  await userEvent.press(await screen.findByTestId('contactsBackButton'));
  expect(await elsewhere()).toBe('Guest orders');
});

describe('on a phone with a fingerprint reader', () => {
  beforeEach(() => void (mockPhone.knows = 'fingerprint'));

  test('the phone stores the login, and the next time it logs in by itself', async () => {
    const { unmount } = await openAuth();
    await giveName(maria.username);
    await userEvent.press(await screen.findByRole('checkbox'));
    await givePassword(maria.password);
    expect(await elsewhere()).toBe('Maria Oliveira orders');
    // Storing the login asks the owner once. The later login from the slot would raise the count,
    // so this is checked before it.
    expect(mockPhone).toMatchObject({ prompts: 1, slot: maria });
    // The first screen has to go before a second one opens. mockPhone isn't reset within a test,
    // so the stored login is still there.
    await unmount();

    await openAuth();
    expect(await elsewhere()).toBe('Maria Oliveira orders');
  });

  test('a login without the box ticked deletes the stored login, even another customer’s', async () => {
    // The refusal stops the automatic login on opening, so the form can be used while the slot is
    // still filled. The slot is emptied before the login is sent, which is why even a wrong
    // password deletes it.
    mockPhone.ownerAgrees = false;
    mockPhone.slot = { username: 'joao@exemplo.com.br', password: 'feira123' };
    await openAuth();
    await giveName(maria.username);
    await givePassword('wrong');
    await waitFor(() => expect(mockPhone.slot).toBeNull());
  });

  test('a customer who has cancelled the prompt can open it again', async () => {
    Object.assign(mockPhone, { slot: maria, ownerAgrees: false });
    await openAuth();
    // The button appears as soon as the slot is found filled, and it stays after the refused
    // prompt. The owner agrees only from the next line on.
    const button = await screen.findByRole('button', { name: 'Entrar com biometria' });
    mockPhone.ownerAgrees = true;
    await userEvent.press(button);
    expect(await elsewhere()).toBe('Maria Oliveira orders');
  });

  test('the stored login is deleted after a refusal, but not after a failed request', async () => {
    const gateway = await openGateway();
    gateway.control.next({ operation: 'Login', error: { message: 'Fora do ar' } });
    mockPhone.slot = { ...maria, password: 'changed elsewhere' };
    await openAuth({}, gateway);
    expect(await screen.findByText(/erro inesperado/)).toBeOnTheScreen();
    expect(mockPhone.slot).not.toBeNull();

    // The queued error was used up by the automatic attempt, so this one gets a real answer: a
    // refusal, because the stored password isn't the account's.
    await press('Entrar com biometria');
    expect(await screen.findByText(/Não foi possível entrar com biometria/)).toBeOnTheScreen();
    expect(screen.queryByText('Entrar com biometria')).toBeNull();
    expect(mockPhone.slot).toBeNull();
  });
});
