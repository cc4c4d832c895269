/*
 * Renders the two selection hooks against a test gateway and checks which store and unit count as
 * chosen. The choice lives in two reactive variables that hold ids, while the names come from
 * cached lists. The tests set a variable or plan an answer of the gateway, then read the rendered
 * text and the variable.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { client } from '~/client/client';
import { STORE_QUERY, UNIT_QUERY } from '~/client/localState';
import { selectedStoreIdReactiveVar, selectedUnitIdReactiveVar } from '~/client/variables';
import { openGateway, renderWithGateway } from '~/testing/renderWithGateway';
import { useSelectedStore, useSelectedUnit } from './selection';

const Chosen = () => (
  <Text>
    {[useSelectedStore()[0]?.name ?? 'no store', useSelectedUnit()[0]?.name ?? 'no unit'].join(', ')}
  </Text>
);

const unitId = '64f0c1a2b3d4e5f600000002';
const notFound = { message: 'Loja não encontrada', exception: { status: 404 } };

// Each of the 20 cards runs the hooks' effects itself, so without shared requests every operation
// would be sent 20 times.
test('a page full of cards loads the chosen store and the lists of stores and units only once', async () => {
  const gateway = await openGateway();
  selectedStoreIdReactiveVar('101');
  selectedUnitIdReactiveVar(unitId);
  await renderWithGateway(
    <>
      {Array.from({ length: 20 }, (_, index) => (
        <Chosen key={index} />
      ))}
    </>,
    { gateway },
  );

  expect(await screen.findAllByText('Pomarim Palmeiras, Pomarim Estação')).toHaveLength(20);
  for (const operation of ['Store', 'GetAllStores', 'GetUnits'])
    expect(gateway.control.requests({ operation })).toHaveLength(1);

  await act(async () => selectedStoreIdReactiveVar('103'));
  // Read without waiting: store 103 is already in the cached list, so its name needs no further
  // answer.
  expect(screen.getAllByText('Pomarim Lago, Pomarim Estação')).toHaveLength(20);
});

// A 404 or an inactive store clears the choice. A 500 says nothing about the store, so '101'
// stays.
test.each([
  ['is no longer known', { error: notFound }, null],
  ['can’t be checked', { error: { message: 'Out of order', exception: { status: 500 } } }, '101'],
  ['is closed', undefined, null],
])('a chosen store that %s', async (_, plan, kept) => {
  const gateway = await openGateway();
  if (plan) gateway.control.next({ operation: 'Store', ...plan });
  else gateway.account('pomarim').changes.store = { active: false };
  selectedStoreIdReactiveVar('101');
  await renderWithGateway(<Chosen />, { gateway });

  await screen.findByText(kept ? /Palmeiras/ : /no store/);
  await waitFor(() => expect(selectedStoreIdReactiveVar()).toBe(kept));
});

test('a late answer about the previous store doesn’t change the new choice', async () => {
  const gateway = await openGateway();
  gateway.control.next({ operation: 'Store', delay: 50, error: notFound });
  selectedStoreIdReactiveVar('101');
  await renderWithGateway(<Chosen />, { gateway });
  // The choice moves on while the 404 about store 101 is still 50 ms away. The 100 ms below let it
  // arrive, and it must not clear store 102.
  await act(async () => selectedStoreIdReactiveVar('102'));
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));

  expect(screen.getByText(/Estação/)).toBeOnTheScreen();
});

test('the choices that an earlier version of the app has saved still count', async () => {
  const gateway = await openGateway();
  client.writeQuery({ query: STORE_QUERY, data: { store: { id: '101' } } });
  client.writeQuery({ query: UNIT_QUERY, data: { unit: { _id: unitId } } });
  await renderWithGateway(<Chosen />, { gateway });

  await screen.findByText('Pomarim Palmeiras, Pomarim Estação');
  // The old record was deleted when its id was taken over, so a cleared choice doesn't come back
  // from it.
  await act(async () => selectedStoreIdReactiveVar(null));
  expect(screen.getByText('no store, Pomarim Estação')).toBeOnTheScreen();
});
