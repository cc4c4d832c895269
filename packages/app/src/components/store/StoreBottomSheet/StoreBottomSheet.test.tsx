/*
 * Renders the sheet against the test gateway, once with club units and a known position, once with
 * a store query that fails first.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { currentPosition } from '~/platform/position';
import { openGateway, renderWithGateway } from '~/testing/renderWithGateway';
import { StoreBottomSheet } from './StoreBottomSheet';

// Replaces the device's position, so that each test can decide where the customer is.
jest.mock('~/platform/position', () => ({ currentPosition: jest.fn() }));

test('the sheet lists the nearest unit first, passes on the chosen one, and closes', async () => {
  jest.mocked(currentPosition).mockResolvedValue({ lat: -22.8752, lng: -47.0543 });
  const calls: unknown[] = [];
  await renderWithGateway(
    <StoreBottomSheet
      isOpen
      isClub
      onChange={({ name }) => calls.push(name)}
      onClose={() => calls.push('closed')}
    />,
  );
  // Several units match the name, so the first match shows which one heads the list.
  await fireEvent.press((await screen.findAllByRole('button', { name: /Pomarim/ }))[0]);
  // The order matters too: the choice is passed on before the sheet closes.
  expect(calls).toEqual(['Pomarim Lago', 'closed']);
});

test('stores that couldn’t be loaded can be loaded again', async () => {
  const gateway = await openGateway();
  // Makes the first load fail; the one after the press succeeds and brings the stores.
  gateway.control.next({ operation: 'GetAllStores', error: { message: 'Fora do ar' } });
  await renderWithGateway(<StoreBottomSheet isOpen onChange={() => {}} onClose={() => {}} />, { gateway });
  await fireEvent.press(await screen.findByText('Tentar novamente'));
  expect(await screen.findByText('Pomarim Palmeiras')).toBeOnTheScreen();
});
