/*
 * Runs the list of purchases and the details screen together against a test gateway with a fixed
 * clock. One test follows a purchase from its card to its paged products in a distant time zone,
 * the other checks that a failed load offers a retry that works.
 */
import { fireEvent, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { moveTo } from '~/testing/timeZone';
import { Economizer } from './Economizer';
import { EconomizerDetails } from './EconomizerDetails';

let gateway: Gateway;
beforeEach(async () => {
  gateway = await openGateway('girassol', { now: () => new Date('2026-12-20T12:00:00-03:00') });
  await logInAs();
});
// Without arguments this undoes the first test's move, which would otherwise reach later tests.
afterEach(() => moveTo());

const open = () =>
  renderScreens({ economizer: Economizer, economizer_details: EconomizerDetails }, { gateway });

test('purchases show the same day in every time zone, and open with all their products', async () => {
  // West of Greenwich, a day read as midnight UTC would show as the day before: 17.12 instead of
  // 18.12.
  moveTo('America/Los_Angeles');
  await open();
  expect((await screen.findAllByText('14 COMPRAS ATÉ 19/12/2026'))[0]).toBeOnTheScreen();
  const purchase = (day: string) =>
    screen.getAllByRole('link').find((card) => within(card).queryByText(day))!;
  expect(within(purchase('18.12')).getByText('SEX')).toBeOnTheScreen();
  expect(within(purchase('28.11')).getByText('R$ 0,00')).toBeOnTheScreen();

  await userEvent.press(purchase('23.11'));
  expect(await screen.findByText('Pedido n° 31405 - 23/11/26')).toBeOnTheScreen();
  expect(await screen.findByText('Valor economizado')).toBeOnTheScreen();
  await screen.findByText(/^Arroz branco/);
  const asked = () =>
    gateway.control.requests({ operation: 'EconomizometerItems' }).map(({ variables }) => variables.page);
  // Three signals in a row must request page 2 once, and no page 3.
  for (let end = 0; end < 3; end++) await fireEvent(screen.getByTestId('purchase'), 'endReached');
  await waitFor(() => expect(asked()).toEqual([1, 2]));
});

test('a failure isn’t shown as no savings', async () => {
  // The summary's next request fails, so the button's retry is the one that succeeds.
  gateway.control.next({ operation: 'Economizometer', error: { message: 'Fora do ar' } });
  await open();
  expect(await screen.findByText('erro no economizômetro')).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Tentar novamente' }));
  expect((await screen.findAllByText('TOTAL ECONOMIZADO'))[0]).toBeOnTheScreen();
  expect(screen.queryByText('erro no economizômetro')).toBeNull();
});
