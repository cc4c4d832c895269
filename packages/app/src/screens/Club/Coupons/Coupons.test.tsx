/*
 * Tests the four coupon screens together, with real navigation between them and a gateway that can
 * be told to refuse, lose or hold a request. The helpers log a customer in, stack the screens,
 * press buttons and count requests; the tests then check what the customer sees. The texts looked
 * for are the Portuguese ones on the screen, so a changed translation breaks a test. Maria starts
 * with an active coupon, João with an empty wallet.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { client } from '~/client/client';
import { logOut } from '~/contexts/session/login';
import { ACTIVATE_BENEFIT_MUTATION } from '~/graphql/wallet/activateBenefit';
import { leaveOutField } from '~/testing/leaveOut';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { CouponDetails } from './CouponDetails';
import { CouponRegister } from './CouponRegister';
import { CouponsHistory } from './CouponsHistory';
import { CouponWallet } from './CouponWallet';

const maria = 'maria@exemplo.com.br';
const joao = 'joao@exemplo.com.br';
const screens = {
  coupons_wallet: CouponWallet,
  coupons_history: CouponsHistory,
  coupons_register: CouponRegister,
  coupon_details: CouponDetails,
};

/**
 * Opened anew before each test. `open`, `sent` and `plan` read this variable when called, so they
 * work only once `beforeEach` has run.
 */
let gateway: Gateway;
beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  gateway = await openGateway('girassol');
});

/** Opens the wallet, or one of its coupons above it. */
async function open(who: string, coupon?: object) {
  await logInAs(who);
  const details = { name: 'coupon_details', params: coupon };
  // The wallet lies below the details, so going back from a coupon has a screen to land on.
  const history = [{ name: 'coupons_wallet' }, ...(coupon ? [details] : [])];
  return renderScreens(screens, { gateway, history });
}

/**
 * Several screens are mounted at once and may hold the same text, so one match among them is
 * enough.
 */
const shows = async (text: string | RegExp) =>
  expect((await screen.findAllByText(text))[0]).toBeOnTheScreen();
/** Presses the last button with this name, because that one is on the upper screen. */
const press = async (name: string | RegExp) =>
  userEvent.press((await screen.findAllByRole('button', { name, disabled: false })).at(-1)!);
const sent = (operation: string) => gateway.control.requests({ operation }).length;
/**
 * Sets how the gateway treats the next request of this operation. It has to be called before the
 * step that sends the request.
 */
const plan = (operation: string, how: object) => gateway.control.next({ operation, ...how });
const refusal = { error: { message: 'Recusado' } };

async function redeem(code: string) {
  await userEvent.type(await screen.findByPlaceholderText('Ex: DESCONTO20'), code);
  // The button is looked up once and both presses fall within one `act`, so the second comes
  // before the screen has changed.
  const button = screen.getByRole('button', { name: 'Resgatar cupom' });
  // a double tap
  await act(async () => [1, 2].forEach(() => void fireEvent.press(button)));
}

test('a code becomes a coupon, which is activated, used at the till and listed in the history', async () => {
  const { navigation } = await open(joao);
  await shows('Ainda não tem cupons?');
  await press('Inserir');
  await redeem('NADA');
  await press('Inserir um novo cupom');
  // Coming back from the notice empties the field, which disables the button.
  expect(screen.getByRole('button', { name: 'Resgatar cupom' })).toBeDisabled();

  // The answer to the first attempt is lost and the wallet can't be read either, so the screen
  // reports an error. Pressing again with the code still in the field must end in success.
  plan('AddBenefitToWallet', { lose: true });
  plan('WalletBenefits', refusal);
  await redeem(' padaria6 ');
  await shows(/^Um erro inesperado/);
  await press('Resgatar cupom');
  await shows('Parabéns!');
  // The spaces typed around the code are gone, while its lower case is kept.
  expect(gateway.control.requests({ operation: 'AddBenefitToWallet' }).at(-1)?.variables.code).toBe(
    'padaria6',
  );
  await press('Ver condições');
  await press('Ativar cupom');
  await shows('Cupom ativado!');

  await act(async () => navigation.current!.goBack());
  await shows('CUPOM ATIVO');
  // The purchase happens outside the app, so the wallet has to notice by itself that the coupon is
  // no longer active.
  gateway.control.buy({ email: joao });
  await waitFor(() => expect(screen.queryByText('CUPOM ATIVO')).toBeNull());
  await act(async () => navigation.current!.navigate('coupons_history'));
  await shows('PADARIA');
  await shows(/^Consumido/);
});

test('an accepted code is a success, even if the gateway doesn’t tell the coupon’s id', async () => {
  leaveOutField('addBenefitToWallet.benefitId');
  const { navigation } = await open(joao);
  await press('Inserir');
  await redeem('padaria6');
  await shows('Parabéns!');
  await press('Ver condições');
  // Without an id there are no details to open, so the button leads to the wallet, which lists the
  // new coupon.
  expect(navigation.current!.getCurrentRoute()?.name).toBe('coupons_wallet');
  await shows('PADARIA');
});

test('another coupon replaces the active one only after a confirmation', async () => {
  const { navigation } = await open(maria, { id: 'cafe5' });
  await press('Ativar cupom');
  await press('Não quero substituir');
  // Declining the replacement must not have sent anything.
  expect(sent('ActivateBenefit')).toBe(0);
  // The wallet is refused once around the activation, which must still be reported as a success.
  plan('WalletBenefits', refusal);
  await press('Ativar cupom');
  await press('Continuar, quero substituir');
  await shows('Cupom ativado!');
  await act(async () => navigation.current!.goBack());
  await screen.findByRole('button', { name: 'Desativar: Café da manhã' });
  // Exactly one coupon can be deactivated, so the former one is no longer active.
  expect(screen.getAllByRole('button', { name: /^Desativar/ })).toHaveLength(1);
});

test('a coupon’s status decides whether it is active, even if an error arrives later', async () => {
  await open(maria, { id: 'cafe5' });
  // The answer is held back, and it will be a refusal once it is released.
  plan('ActivateBenefit', { hold: true, ...refusal });
  await press('Ativar cupom');
  await press('Continuar, quero substituir');
  await shows('Ativando cupom...');
  // on another phone of the same customer
  const variables = { benefitId: 'cafe5', active: true };
  // Goes straight to the client, past the screen. The wait for the text above shows that the
  // screen's own activation is already under way, so this one isn't the request that is held.
  await act(() => client.mutate({ mutation: ACTIVATE_BENEFIT_MUTATION, variables }));
  await shows('Cupom ativado!');
  await act(async () => gateway.control.release());
  // Gives the late refusal time to reach the screen; without the pause the check below could pass
  // before anything had arrived.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(screen.queryByText('Deu ruim!')).toBeNull();
});

// Each row holds a name, the route's params and the buttons to press in turn. With `inactivation`
// the screen opens on the confirmation, so a single answer is enough. After either refusal the
// coupon that was active before must still be so.
test.each([
  ['activation', { id: 'cafe5' }, ['Ativar cupom', 'Continuar, quero substituir']],
  ['deactivation', { id: 'feira15', inactivation: true }, ['Continuar, quero desativar']],
])('a refused %s says so', async (_, coupon, answers) => {
  await open(maria, coupon);
  plan('ActivateBenefit', refusal);
  for (const answer of answers) await press(answer);
  await shows('Deu ruim!');
  await press('Ir para a carteira de cupons');
  expect(await screen.findByRole('button', { name: 'Desativar: Feira da semana' })).toBeOnTheScreen();
});

test('a wallet or a coupon that failed to load says so and can be loaded again', async () => {
  plan('WalletBenefits', refusal);
  plan('BenefitInWallet', refusal);
  await open(maria, { id: 'cafe5' });
  await shows('Não foi possível abrir o cupom');
  await press('Tentar novamente');
  await press('Ir para a carteira de cupons');
  expect(await screen.findByText('CUPOM ATIVO')).toBeOnTheScreen();
});

test('the active coupon’s status is requested only while it is in view, and the next customer sees none of it', async () => {
  const { navigation } = await open(maria);
  // More than one request shows that the status is asked for repeatedly, not just on opening.
  await waitFor(() => expect(sent('CouponStatus')).toBeGreaterThan(1));
  await act(async () => navigation.current!.navigate('coupons_history'));
  // Read after the wallet is covered, so the requests made until then don't count.
  const before = sent('CouponStatus');
  await act(() => new Promise((resolve) => setTimeout(resolve, 1500)));
  expect(sent('CouponStatus')).toBe(before);

  await act(async () => navigation.current!.goBack());
  await act(() => logOut());
  // Checked right after the logout, without waiting, since the coupons must be gone at once.
  expect(screen.queryByText('FEIRA DA SEMANA')).toBeNull();
  await act(() => logInAs(joao));
  await shows('Ainda não tem cupons?');
});
