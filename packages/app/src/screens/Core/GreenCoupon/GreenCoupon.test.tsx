/*
 * Runs the whole screen for a logged-in customer against a test gateway, and judges it by the
 * texts on the screen and by the requests that the gateway has received. One test follows the
 * change of month and the loading of further pages, the other the recovery after both queries have
 * failed.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { selectedUnitIdReactiveVar } from '~/client/variables';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { dateHelper } from '~/utils/dates';
import { GreenCoupon } from './GreenCoupon';

/**
 * Errors are queued before rendering, because the screen sends its queries as soon as it is
 * mounted. The login also comes first, or the screen would show only its logged-out state.
 */
async function open(failing: string[] = []) {
  const gateway = await openGateway('girassol');
  selectedUnitIdReactiveVar('64f0c1a2b3d4e5f600000001');
  await logInAs('compras@padariaipe.com.br');
  for (const operation of failing) gateway.control.next({ operation, error: { message: 'Fora do ar' } });
  await renderScreens({ green_coupon: GreenCoupon }, { gateway });
  return gateway;
}

// Runs after a failed test too, so that fake timers don't leak into the next one.
afterEach(() => jest.useRealTimers());

test('45 receipts come in three pages, and quick presses fetch only the month on which they end', async () => {
  const gateway = await open();

  expect(await screen.findByText('Não há cupons para exibir')).toBeOnTheScreen();
  expect(screen.getByText(/^Com o Zadev Edado o Supermercado Girassol \w+ já preservou:$/)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Próximo mês' })).toBeDisabled();
  // the presses must fall into one pause, however slow the machine is
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  // Two steps back and one forward end on last month, so the month before that must not be asked
  // for.
  for (const name of ['Mês anterior', 'Mês anterior', 'Próximo mês'])
    await fireEvent.press(screen.getByRole('button', { name }));
  expect(await screen.findByText('19 cupons')).toBeOnTheScreen();
  // The second 45 reaches the end once more after the last page. The count stays, and the list of
  // requests below has no page 3.
  for (const count of [38, 45, 45]) {
    await fireEvent(screen.getByTestId('greenCoupons'), 'endReached');
    await waitFor(() => expect(screen.getByText(`${count} cupons`)).toBeOnTheScreen());
  }

  const [month, lastMonth] = [0, -1].map((n) => dateHelper.firstDay(dateHelper.addMonths(new Date(), n)));
  const asked = gateway.control.requests({ operation: 'GreenCouponUserCoupons' });
  expect(asked.map(({ variables }) => [variables.startDate, variables.page])).toEqual([
    [month, 0],
    [lastMonth, 0],
    [lastMonth, 1],
    [lastMonth, 2],
  ]);
});

test('when nothing can be loaded, one button loads everything again', async () => {
  await open(['GreenCouponAchievements', 'GreenCouponUserCoupons']);
  // The month title is part of the header, which goes only when both queries have failed. From
  // then on a single retry button is left, as `getByRole` requires.
  await waitFor(() => expect(screen.queryByText(/ \/ 20\d\d$/)).toBeNull());
  await fireEvent.press(screen.getByRole('button', { name: 'Tentar novamente' }));
  expect(await screen.findByText('Não há cupons para exibir')).toBeOnTheScreen();
  expect(await screen.findByText('cupons verdes emitidos')).toBeOnTheScreen();
});
