/*
 * Walks through the registration against a test gateway, from the first step to the logged-in home
 * screen. Small helpers each fill in one step and press on, and reachPassword chains them up to
 * the last one. The tests then vary what happens there: terms that are closed, missing or fail to
 * load, answers that are late or lost, and an e-mail that gets taken. Results are read from the
 * screen and from the requests that the gateway recorded.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { samplePostalCodes } from '../../../../../gateway/src/data/streets';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { leaveOutField } from '~/testing/leaveOut';
import { openGateway, renderScreens } from '~/testing/renderWithGateway';
import { RegisterScreen } from './Register';

/**
 * Shows the name from the session, so one text tells both that the home screen is reached and who
 * is logged in.
 */
const Home = () => <Text testID="home">{useConsumer().consumerData?.name ?? 'Guest'}</Text>;

let gateway: Gateway;
// Every test gets a gateway of its own, so changes to its data and its planned failures don't leak
// into the next.
beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  gateway = await openGateway();
  // without the step that confirms the place on a map
  gateway.account('pomarim').changes.company = { filterByGeoLocalization: false };
});

/**
 * The route's parameters decide the start: EMAIL begins by asking for a document, while CPF goes
 * straight to the personal data. With tab_menu below, going back from the first step leads home.
 */
const register = (type: string, username: string) =>
  renderScreens(
    { tab_menu: Home, register: RegisterScreen },
    { gateway, history: [{ name: 'tab_menu' }, { name: 'register', params: { type, username } }] },
  );

const type = async (label: string, text: string) => {
  const field = await screen.findByLabelText(label);
  await userEvent.clear(field);
  await userEvent.paste(field, text);
};
/**
 * Waits for a button that is enabled and not busy, so each step's checks are over before the test
 * moves on.
 */
const press = async (name: string) =>
  userEvent.press(await screen.findByRole('button', { name, disabled: false, busy: false }));
const sent = (operation: string) => gateway.control.requests({ operation });
const isHome = async (name: string) =>
  waitFor(() => expect(screen.getByTestId('home')).toHaveTextContent(name));

async function giveDocument(document: string) {
  await type('CPF/CNPJ', document);
  await press('Avançar');
}

async function tellPerson(email = 'rita@exemplo.com.br') {
  await type('Nome completo', 'Rita Campos');
  await type('Data de nascimento', '05031990');
  await type('Celular (WhatsApp)', '19991550707');
  // An empty string leaves the field as it is.
  if (email) await type('E-mail', email);
  await press('Avançar');
}

async function tellAddress() {
  await type('Informe o CEP', samplePostalCodes.pomarim.oneStore);
  await type('Informe o número', '12');
  await press('Avançar');
}

async function choosePassword(password = 'senha nova') {
  await type('Senha', password);
  await type('Confirme a senha', password);
}

/** Reads the terms of the club or the shop to their end, and accepts them. */
async function agree(half: string) {
  await userEvent.press(await screen.findByTestId(`${half}-required`));
  // Tests have no real layout, so the sizes are sent by hand. A text 500 high in a window of 600
  // fits completely, which counts as read to the end and enables the button.
  const text = await screen.findByTestId('termsFlatListScroll');
  await fireEvent(text, 'layout', { nativeEvent: { layout: { height: 600 } } });
  await fireEvent(text, 'contentSizeChange', 390, 500);
  await press('Li e aceito');
}

/**
 * Ends with matching passwords and neither of the terms accepted.
 */
async function reachPassword() {
  await register('CPF', '12345678909');
  await tellPerson();
  await tellAddress();
  await choosePassword();
}

test('a company that registers with an e-mail gets an account in four steps', async () => {
  await register('EMAIL', 'rita@quitanda.com.br');
  // A document that is already in use is reported as soon as it is typed, without a press on the
  // button.
  await type('CPF/CNPJ', '11222333000181');
  await screen.findByText('Este documento já foi utilizado.');
  await giveDocument('11444777000161');

  // The address that the registration was opened with is carried over to this step.
  expect(await screen.findByLabelText('E-mail')).toHaveDisplayValue('rita@quitanda.com.br');
  await type('Razão social', 'Quitanda da Rita');
  await type('Celular', '19991550707');
  await press('Avançar');
  await tellAddress();
  await choosePassword();
  await agree('club');
  await agree('ecommerce');
  await press('Finalizar');
  await isHome('Quitanda da Rita');

  // The two terms have versions of their own, so a mix-up of club and shop would show here.
  const { loyaltyTerms: club, ecommerceTerms: shop } = sent('CreateUser')[0].variables;
  expect([club, shop]).toMatchObject([{ version: '2026.2' }, { version: '2026.1' }]);
  // With the map step switched off, the address is sent with zero coordinates.
  expect(sent('CreateUser')[0].variables).toMatchObject({
    data: {
      personType: 'LEGAL',
      documentNo: '11444777000161',
      email: 'rita@quitanda.com.br',
      password: 'senha nova',
      addresses: [{ street: 'Rua das Acácias', number: '12', coordinates: { lat: 0, lng: 0 }, main: true }],
    },
  });
});

test('going back during a check stops it from leading on, and keeps what was typed', async () => {
  await register('CPF', '12345678909');
  await tellPerson();
  await screen.findByLabelText('Informe o CEP');
  await press('Voltar');
  expect(await screen.findByLabelText('Nome completo')).toHaveDisplayValue('Rita Campos');

  // Holds back the answer to the check, so that the customer can leave while it is still running.
  gateway.control.next({ operation: 'CheckConsumerHasLoginAndPassword', hold: true });
  await press('Avançar');
  await press('Voltar');
  await isHome('Guest');
  await act(async () => {
    gateway.control.release();
    // Gives the late answer real time to take effect; without the wait, the last check could pass
    // before a wrong step forward happened.
    await new Promise((resolve) => setTimeout(resolve, 200));
  });
  await isHome('Guest');
});

test('differing passwords show an error before the terms are accepted', async () => {
  await reachPassword();
  // Overwrites only the confirmation, so the two differ while both boxes are still unchecked.
  await type('Confirme a senha', 'senha velha');
  expect(await screen.findByText('As senhas não coincidem.')).toBeOnTheScreen();
});

test('terms are accepted by reading them to their end, not by closing them', async () => {
  await reachPassword();
  const box = screen.getByTestId('club-required');
  await userEvent.press(box);
  // Closing the text without accepting leaves the box as it was.
  await press('Fechar');
  expect(box).not.toBeChecked();
  await agree('club');
  expect(box).toBeChecked();
  // A second press takes the consent back, and the box then demands it again.
  await userEvent.press(box);
  expect(await screen.findByText('Deve ser marcado para prosseguir.')).toBeOnTheScreen();
});

test('terms that failed to load are loaded again, and not accepted unread', async () => {
  // The failure lasts until the reset below, so automatic retries can't hide it.
  gateway.control.next({ operation: 'LoyaltyTerms', times: 1000, error: { message: 'Fora do ar' } });
  await reachPassword();
  const box = screen.getByTestId('club-required');
  await userEvent.press(box);
  expect(await screen.findByText('Fora do ar')).toBeOnTheScreen();
  expect(box).not.toBeChecked();
  gateway.control.reset();
  // The same press that failed before now loads the text, so the customer needn't start over.
  await agree('club');
  expect(box).toBeChecked();
});

describe('where there are no terms to read', () => {
  beforeEach(async () => {
    // Covers two ways of having no text: the shop's terms are null, and the club's come without
    // their content. In both cases a press ticks the box directly.
    gateway.account('pomarim').changes.terms = { ecommerceTerms: null };
    leaveOutField('terms.loyaltyTerms.content');
    await reachPassword();
    for (const half of ['club', 'ecommerce']) await userEvent.press(screen.getByTestId(`${half}-required`));
  });

  test('after a lost answer, the next press logs in to the account instead of creating another', async () => {
    // The account is created but the app never hears of it. The login planned to fail next keeps
    // the first press from recovering by itself.
    gateway.control.next({ operation: 'CreateUser', lose: true });
    gateway.control.next({ operation: 'Login', error: { message: 'Fora do ar' } });
    await press('Finalizar');
    expect(await screen.findByText(/erro inesperado/)).toBeOnTheScreen();
    await press('Finalizar');
    await isHome('Rita Campos');
    expect(screen.queryByText(/erro inesperado/)).toBeNull();
    // Both presses together sent one creation, so the second went through the login instead.
    expect(sent('CreateUser')).toHaveLength(1);
  });

  test('a customer who leaves while the account is created is logged in all the same', async () => {
    gateway.control.next({ operation: 'CreateUser', hold: true });
    await press('Finalizar');
    // Makes sure that the request is under way before the customer leaves.
    await waitFor(() => expect(sent('CreateUser')).toHaveLength(1));
    // Three steps back, named after where each one leads: from the password to the address, to the
    // personal data and out to the home screen.
    for (const _ of ['address', 'consumer', 'home']) await press('Voltar');
    await isHome('Guest');
    await act(async () => gateway.control.release());
    // The answer arrives after the screen was left, and the login still has to follow.
    await isHome('Rita Campos');
  });

  test('an e-mail that somebody else has taken meanwhile leads back to its field', async () => {
    // Happens after the personal data step has passed its check, so only a further check at the
    // end can notice it.
    gateway.account('pomarim').consumers[0].email = 'rita@exemplo.com.br';
    await press('Finalizar');
    expect(await screen.findByText('Este e-mail já está sendo utilizado.')).toBeOnTheScreen();
    expect(screen.getByLabelText('Nome completo')).toHaveDisplayValue('Rita Campos');
    // The conflict was found before anything was sent to create the account.
    expect(sent('CreateUser')).toHaveLength(0);
  });
});
