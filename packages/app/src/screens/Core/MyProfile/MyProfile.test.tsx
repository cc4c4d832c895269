/*
 * Runs the whole profile screen against a test gateway and checks what customers see, which
 * requests leave the app, what the session holds and which routes remain. Each test begins with
 * openProfile, which fills the shared gateway and navigation variables that the other helpers
 * read. Labels and messages are matched in Portuguese, as they appear on the screen.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { readSession } from '~/contexts/session/readSession';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { MyProfile } from './MyProfile';

const Elsewhere = () => null;
/**
 * The three other routes render nothing: they exist so that navigation has somewhere to go, and
 * the tests check their names alone.
 */
const screens = { tab_menu: Elsewhere, config: Elsewhere, auth: Elsewhere, my_profile: MyProfile };

let gateway: Gateway;
let navigation: Awaited<ReturnType<typeof renderScreens>>['navigation'];

/**
 * Logs in before rendering, so that the screen finds a session at its first render. The history
 * puts tab_menu below the profile, which is where going back has to end.
 */
async function openProfile(customer: string, params?: object) {
  gateway = await openGateway();
  await logInAs(customer);
  const history = [{ name: 'tab_menu' }, { name: 'my_profile', params }];
  ({ navigation } = await renderScreens(screens, { gateway, history }));
}

/**
 * Reads the navigation state at the time of the call, so it can be polled inside waitFor.
 */
const routes = () => navigation.current?.getRootState()?.routes.map(({ name }) => name);
/**
 * Matches only a button that is neither disabled nor busy, so a press waits until validation or a
 * running request is over.
 */
const press = async (name: string) =>
  userEvent.press(await screen.findByRole('button', { name, disabled: false, busy: false }));
const type = async (label: string, text: string) => {
  const field = await screen.findByLabelText(label);
  await userEvent.clear(field);
  await userEvent.paste(field, text);
};
/**
 * Requests that failed are listed too, which is why the first test looks at index 1 for its second
 * attempt.
 */
const updates = () => gateway.control.requests({ operation: 'UpdateConsumer' });

test('a customer corrects their data, and goes back', async () => {
  await openProfile('maria@exemplo.com.br');
  await screen.findByDisplayValue('529.982.247-25');
  // The save button exists only once the form is dirty.
  expect(screen.queryByText('Salvar')).toBeNull();

  await type('E-mail', 'joao@exemplo.com.br');
  await screen.findByText('Este e-mail já está sendo utilizado.');
  expect(screen.getByRole('button', { name: 'Salvar' })).toBeDisabled();
  // Typing the customer's own address again clears the error, as it doesn't count as taken by
  // somebody else.
  await type('E-mail', 'maria@exemplo.com.br');
  await type('Nome completo', 'Maria Campos');

  // Only the next update fails. The form must stay open with its data, so that the second press
  // can send the same again.
  gateway.control.next({ operation: 'UpdateConsumer', error: { message: 'Agora não' } });
  await press('Salvar');
  await screen.findByText('Agora não');
  await press('Salvar');
  await waitFor(() => expect(routes()).toEqual(['tab_menu']));
  expect(readSession().consumer?.name).toBe('Maria Campos');
  // The e-mail is missing here because it ended up equal to the saved one, and only a changed
  // e-mail is sent.
  expect(updates()[1].variables).toEqual({
    data: { name: 'Maria Campos', phone: '19991550101', birthDate: '1988-04-12', gender: 'F' },
  });
});

test('a customer who was sent here to complete their data goes on to the next screen', async () => {
  await openProfile('bruno@exemplo.com.br', { redirect: 'config' });
  // Day, month and year without separators; the session is expected to hold them with the year
  // first.
  await type('Data de nascimento', '05031990');
  await press('Salvar');
  // The profile itself is gone from the history, so going back from the next screen doesn't return
  // to it.
  await waitFor(() => expect(routes()).toEqual(['tab_menu', 'config']));
  expect(readSession().consumer?.birthDate).toBe('1990-03-05');
});

test('an e-mail that was saved before its answer got lost doesn’t count as taken', async () => {
  await openProfile('maria@exemplo.com.br');
  const [maria] = gateway.account('pomarim').consumers;
  // Changes the gateway's record behind the app's back: the session still has the old address
  // while the server already has the new one.
  maria.email = 'maria.campos@exemplo.com.br';
  await type('E-mail', maria.email);
  await press('Salvar');
  await waitFor(() => expect(routes()).toEqual(['tab_menu']));
  expect(readSession().consumer?.email).toBe(maria.email);
});

async function askForDeletion() {
  await press('Solicitar exclusão de dados');
  await press('Confirmar');
}

test('after a request for deletion, closing its message logs the customer out', async () => {
  await openProfile('compras@padariaipe.com.br');
  await askForDeletion();
  await screen.findByText(/Pomarim deverá responder à sua solicitação/);
  // The request alone doesn't end the session; closing the message does.
  expect(readSession().isLoggedIn).toBe(true);
  // Several buttons can bear this name, and the last one in the tree is the one to press.
  await userEvent.press(screen.getAllByRole('button', { name: 'Fechar' }).at(-1)!);
  await waitFor(() => expect(readSession().isLoggedIn).toBe(false));
  expect(routes()).toEqual(['tab_menu']);
});

test('a second request says that the first is pending, and nobody is logged out', async () => {
  await openProfile('maria@exemplo.com.br');
  // Puts the account into the state that a first request leaves behind, so the only request sent
  // here is refused.
  gateway.account('pomarim').consumers[0].deletionRequested = true;
  await askForDeletion();
  await screen.findByText('Esse usuário já possui um pedido pendente de deleção de conta');
  expect(routes()).toEqual(['tab_menu']);
  expect(readSession().isLoggedIn).toBe(true);
});
