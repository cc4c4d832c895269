/*
 * Tests the activation button on whole offer cards against a test gateway. `open` logs a member in
 * unless a guest is wanted, renders `Cards` and plans the answer to the next activation. The tests
 * then press buttons and count the labels 'Ativar' and 'Ativado'. One offer has two of the three
 * cards, so activating it must change two buttons with a single request.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Button } from '~/components/kit/Button/Button';
import { logOut } from '~/contexts/session/login';
import { useAppSalesHomeQuery } from '~/graphql/clubOffers/appSalesHome';
import { changeAnswers } from '~/testing/leaveOut';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { dateHelper } from '~/utils/dates';
import { Offer } from '../Offer/Offer';

type Plan = Parameters<Awaited<ReturnType<typeof openGateway>>['control']['next']>[0];

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/** Shows the first offer twice, as if on two pages, and one that is sold out. */
function Cards() {
  const variables = { page: 1, pageSize: 10, unit: '0001', activatable: true };
  // `no-cache` keeps the offers out of Apollo's cache, so without a refetch two cards can change
  // together only through the state behind `useActivation`.
  const { data, refetch } = useAppSalesHomeQuery({ variables, fetchPolicy: 'no-cache' });
  const offers = data?.appSales?.appSales ?? [];
  return (
    <>
      {[offers[0], offers[0], offers[3]].map(
        (offer, place) => offer && <Offer key={place} item={offer} type="activated" onPress={() => {}} />,
      )}
      <Button onPress={() => void refetch()}>Atualizar</Button>
    </>
  );
}

async function open({ asGuest = false, plan }: { asGuest?: boolean; plan?: Omit<Plan, 'operation'> } = {}) {
  const gateway = await openGateway();
  if (!asGuest) await logInAs('joao@exemplo.com.br');
  await renderScreens({ offers: Cards }, { gateway });
  expect(await findAll('Ativar desconto')).toHaveLength(3);
  if (plan) gateway.control.next({ operation: 'ActivateSale', ...plan });
  // A function, so that the requests are counted when a test asks, not when the screen opens.
  return { gateway, sent: () => gateway.control.requests({ operation: 'ActivateSale' }).length };
}

/**
 * Matches only the start of a label: 'Ativar' doesn't find 'Ativado', and whatever follows is
 * ignored.
 */
const findAll = (name: string) => screen.findAllByRole('button', { name: new RegExp(`^${name}`) });
const count = (name: string) => screen.queryAllByRole('button', { name: new RegExp(`^${name}`) }).length;
/**
 * `place` counts only the buttons that can still be pressed. Once both cards of the first offer
 * are activated, place 0 is the sold-out one.
 */
const press = async (place: number) => fireEvent.press((await findAll('Ativar desconto'))[place]);

test('one request activates an offer, which shows it at once on every card until the member logs out', async () => {
  const { gateway, sent } = await open({ plan: { hold: true } });
  await press(0);
  // The answer is still held back here, so both cards must change before the gateway has replied.
  expect(await findAll('Ativado \\d\\d/\\d\\d às \\d\\d:\\d\\d')).toHaveLength(2);
  await press(0); // the sold-out offer, which the gateway refuses
  await act(async () => gateway.control.release());
  expect(await screen.findByText(/não está mais disponível/)).toBeOnTheScreen();
  await waitFor(() => expect(count('Ativar')).toBe(1));
  expect(count('Ativado')).toBe(2);
  expect(sent()).toBe(2);

  await act(() => logOut());
  await userEvent.press(screen.getByRole('button', { name: 'Atualizar' }));
  await waitFor(() => expect(count('Ativar')).toBe(3));
});

// `activated` is the number of buttons that end up as 'Ativado'. The other cards must show
// 'Ativar': 2 leaves 1, and 0 leaves 3.
test.each<[what: string, plan: Omit<Plan, 'operation'>, activated: number]>([
  ['whose answer gets lost has worked', { lose: true }, 2],
  ['that never arrives has not', { status: 502 }, 0],
  ['that the gateway refuses has not', { error: { message: 'Oferta encerrada' } }, 0],
])('an activation %s', async (_, plan, activated) => {
  const { sent } = await open({ plan });
  await press(0);
  // After a failure the expected counts, 0 and 3, are the same as before the press. Waiting for
  // the message first proves that the attempt is over.
  if (!activated) await screen.findByText(plan.error ? 'Oferta encerrada' : /^Um erro inesperado/);
  await waitFor(() => expect([count('Ativado'), count('Ativar')]).toEqual([activated, 3 - activated]));
  expect(sent()).toBe(1);
});

test('an offer that the till has used up can be activated again, and then shows the new time', async () => {
  const { gateway } = await open();
  await press(0);
  await waitFor(() => expect(count('Ativado')).toBe(2));
  await act(async () => {});
  gateway.control.buy({ email: 'joao@exemplo.com.br' });
  const lastWeek = new Date(Date.now() - 7 * 24 * 3600 * 1000);
  // Gives every offer an activation time of a week ago, so that the last check can tell the new
  // time from the one in the answer.
  changeAnswers((data) => {
    const offers = Object(data.appSales).appSales ?? [];
    for (const offer of offers) offer.activated_at = lastWeek.toISOString();
    return data;
  });
  await userEvent.press(screen.getByRole('button', { name: 'Atualizar' }));
  await waitFor(() => expect(count('Ativar')).toBe(3));
  await press(0);
  await waitFor(() => expect(count('Ativado')).toBe(2));
  expect(count(`Ativado ${dateHelper.format(lastWeek, 'dd/MM')}`)).toBe(0);
});

test('a guest is asked to log in first, and nothing is sent', async () => {
  const { sent } = await open({ asGuest: true });
  await press(0);
  expect(await screen.findByText('Entre para continuar')).toBeOnTheScreen();
  expect(sent()).toBe(0);
  expect(count('Ativado')).toBe(0);
});
