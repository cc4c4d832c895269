import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { client } from '~/client/client';
import type { BiometricCredential, CredentialSlot } from '~/platform/credentialSlot';
import { openGateway } from '~/testing/renderWithGateway';
import { elsewhere, giveName, openAuth, press } from './testing';

/** A phone that may know its owner's finger, and the owner, who may show it. */
const mockPhone = {
  knows: null as 'fingerprint' | null,
  ownerAgrees: true,
  prompts: 0,
  slot: null as BiometricCredential | null,
};
jest.mock('~/platform/credentialSlot', () => {
  const prompt = async () => {
    mockPhone.prompts++;
    if (!mockPhone.ownerAgrees) throw new Error('Cancelled');
  };
  const credentialSlot: CredentialSlot = {
    biometry: async () => mockPhone.knows,
    confirm: prompt,
    isFilled: async () => mockPhone.slot !== null,
    fill: async (credential) => void (mockPhone.slot = credential),
    read: async () => prompt().then(() => mockPhone.slot),
    empty: async () => void (mockPhone.slot = null),
  };
  return { credentialSlot };
});

const maria = { username: '52998224725', password: 'feira123' };

beforeEach(() => Object.assign(mockPhone, { knows: null, ownerAgrees: true, prompts: 0, slot: null }));

/** What was held arrives, and has time to do what it shouldn't. */
async function answerLate({ control }: Gateway) {
  control.release();
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
}

async function givePassword(password: string) {
  await userEvent.paste(await screen.findByTestId('loginInputPasswordForm'), password);
  await press('Entrar');
}

test('a guest logs in by CPF and is back on the screen that sent them, once', async () => {
  const { gateway } = await openAuth();
  await giveName('52998224725');
  expect(await screen.findByText(/CPF 529.982.247-25/)).toBeOnTheScreen();

  const password = screen.getByTestId('loginInputPasswordForm');
  await fireEvent.changeText(password, 'feira123');
  await act(async () => {
    password.props.onSubmitEditing();
    password.props.onSubmitEditing();
  });
  expect(await elsewhere()).toBe('Maria Oliveira orders');
  // without an address for push messages, which this phone hasn't
  expect(gateway.control.requests({ operation: 'Login' })[0].variables).toEqual(maria);
});

test.each([
  ['the menu', { redirecting: true }, 'Maria Oliveira orders'],
  ['nowhere', {}, 'Maria Oliveira tab_menu tab_home'],
])('who comes from %s goes on from there', async (_, params, place) => {
  await openAuth(params);
  await giveName(' maria@exemplo.com.br ');
  await givePassword('feira123');
  expect(await elsewhere()).toBe(place);
});

test.each([
  ['123.456.789-09', 'Guest register CPF 12345678909'],
  ['Nova@exemplo.com.br', 'Guest register EMAIL Nova@exemplo.com.br'],
  ['11.444.777/0001-61', 'Guest register CNPJ 11444777000161'],
])('%s is unknown and leads to the registration, which is given the name', async (username, place) => {
  await openAuth();
  await giveName(username);
  expect(await elsewhere()).toBe(place);
});

test('a name that can’t be looked up is kept, and one that the customer went away from opens nothing', async () => {
  const gateway = await openGateway();
  gateway.control.next({ operation: 'CheckConsumerHasLoginAndPassword', error: { message: 'Fora do ar' } });
  await openAuth({}, gateway);
  await giveName('nova@exemplo.com.br');
  expect(await screen.findByText(/erro inesperado/)).toBeOnTheScreen();

  gateway.control.next({ operation: 'CheckConsumerHasLoginAndPassword', hold: true });
  await press('Avançar');
  await press('Voltar');
  await answerLate(gateway);
  expect(await elsewhere()).toBe('Guest orders');
});

test('who goes back before the answer has changed their mind', async () => {
  const gateway = await openGateway();
  await openAuth({}, gateway);
  for (const [operation, ask] of [
    ['PasswordRecoveryChannels', () => press('Esqueci minha senha')],
    ['Login', () => givePassword('feira123')],
  ] as const) {
    await giveName('bruno@exemplo.com.br');
    gateway.control.next({ operation, hold: true });
    await ask();
    await press('Voltar');
    await answerLate(gateway);
    await userEvent.clear(screen.getByTestId('loginInputUsernameForm'));
  }
  expect(screen.queryByText('Complete seu cadastro')).toBeNull();
});

test('an incomplete profile is completed first, and nobody is logged in before', async () => {
  await openAuth();
  await giveName('bruno@exemplo.com.br');
  await givePassword('feira123');
  await press('Fechar');
  expect(JSON.stringify(client.extract())).not.toContain('Bruno');
  await press('Entrar');
  await press('Atualizar meus dados');
  expect(await elsewhere()).toBe('Bruno Lima my_profile config');
});

test('a wrong password is told under its field', async () => {
  await openAuth();
  await giveName('maria@exemplo.com.br');
  await givePassword('feira124');
  expect(await screen.findByText('Senha incorreta.')).toBeOnTheScreen();
});

test.each([
  ['feira123', /erro inesperado/],
  ['1234', 'Senha incorreta.'], // nobody's is that short
])('the password "%s" meets a failure, which reads as "%s"', async (password, message) => {
  const gateway = await openGateway();
  gateway.control.next({ operation: 'Login', error: { message: 'Fora do ar' } });
  await openAuth({}, gateway);
  await giveName('maria@exemplo.com.br');
  await givePassword(password);
  expect(await screen.findByText(message)).toBeOnTheScreen();
});

test('a password is sent with the blanks that it was chosen with', async () => {
  const { gateway } = await openAuth();
  gateway.account('pomarim').consumers[0].password = ' feira 123 ';
  await giveName('maria@exemplo.com.br');
  await givePassword(' feira 123 ');
  expect(await elsewhere()).toBe('Maria Oliveira orders');
});

test('the panel opens on the shop’s contacts, and closes from there', async () => {
  await openAuth({ form: 'contacts' });
  await userEvent.press(await screen.findByTestId('contactsBackButton'));
  expect(await elsewhere()).toBe('Guest orders');
});

describe('with a finger that the phone knows', () => {
  beforeEach(() => void (mockPhone.knows = 'fingerprint'));

  test('a customer lets the phone remember the login, and the next time it is offered by itself', async () => {
    const { unmount } = await openAuth();
    await giveName(maria.username);
    await userEvent.press(await screen.findByRole('checkbox'));
    await givePassword(maria.password);
    expect(await elsewhere()).toBe('Maria Oliveira orders');
    expect(mockPhone).toMatchObject({ prompts: 1, slot: maria });
    await unmount();

    await openAuth();
    expect(await elsewhere()).toBe('Maria Oliveira orders');
  });

  test('a login without the box empties the slot, whoever was in it', async () => {
    mockPhone.ownerAgrees = false;
    mockPhone.slot = { username: 'joao@exemplo.com.br', password: 'feira123' };
    await openAuth();
    await giveName(maria.username);
    await givePassword('wrong');
    await waitFor(() => expect(mockPhone.slot).toBeNull());
  });

  test('who refuses the prompt can ask for it again', async () => {
    Object.assign(mockPhone, { slot: maria, ownerAgrees: false });
    await openAuth();
    const button = await screen.findByRole('button', { name: 'Entrar com biometria' });
    mockPhone.ownerAgrees = true;
    await userEvent.press(button);
    expect(await elsewhere()).toBe('Maria Oliveira orders');
  });

  test('only a refused login is forgotten, and not one that failed on the way', async () => {
    const gateway = await openGateway();
    gateway.control.next({ operation: 'Login', error: { message: 'Fora do ar' } });
    mockPhone.slot = { ...maria, password: 'changed elsewhere' };
    await openAuth({}, gateway);
    expect(await screen.findByText(/erro inesperado/)).toBeOnTheScreen();
    expect(mockPhone.slot).not.toBeNull();

    await press('Entrar com biometria');
    expect(await screen.findByText(/Não foi possível entrar com biometria/)).toBeOnTheScreen();
    expect(screen.queryByText('Entrar com biometria')).toBeNull();
    expect(mockPhone.slot).toBeNull();
  });
});
