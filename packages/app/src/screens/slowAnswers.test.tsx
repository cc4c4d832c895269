/*
 * Checks that screens don't say what exists, or doesn't, before the gateway has answered. For each
 * operation the first request is held and then fails, and the second is held and then succeeds.
 * The claim must be absent while waiting and after the failure, and the true text must show after
 * the success.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { client } from '~/client/client';
import { DELIVERY_TYPE_QUERY, TUTORIAL_POINTS_DONE_QUERY } from '~/client/localState';
import { selectedStoreIdReactiveVar, selectedUnitIdReactiveVar } from '~/client/variables';
import { GET_UNITS_QUERY } from '~/graphql/stores/getUnits';
import { putInCart } from '~/testing/putInCart';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { FlyerDetails } from './Club/Flyers/FlyerDetails';
import { Flyers } from './Club/Flyers/Flyers';
import { Points } from './Club/Points/Points';
import { Raffle } from './Club/Raffle/Raffle';
import { CartScreenRoot } from './Ecommerce/Cart/Cart';
import { Combo } from './Ecommerce/Combo/Combo';

/** Too far away to deliver to Maria. */
const store = '107';

// The claim is the text that must not show early. Where the real answer differs, truth names it:
// the raffle screen must not announce future raffles at any check, and ends with 'SORTEIO DE
// VERÃO'. Without truth, the claim itself is what the answer confirms.
test.each<[operation: string, Screen: ComponentType, claim: string, truth?: string]>([
  ['ActiveVoucher', Points, 'TROCAR'],
  ['CartDeliveryTypes', CartScreenRoot, 'A forma de entrega escolhida não está disponível nesta loja.'],
  ['Combo', Combo, 'Não encontramos este combo'],
  ['GetRecentAndOngoingRaffles', Raffle, 'Estamos preparando os próximos sorteios', 'SORTEIO DE VERÃO'],
  ['CurrentFlyer', Flyers, 'Nenhum encarte digital adicionado', 'ENCARTE DA SEMANA'],
  ['CurrentFlyer', FlyerDetails, 'Nenhum encarte digital adicionado'],
])('only an answer to %s tells what there is', async (operation, Screen, claim, truth = claim) => {
  const gateway = await openGateway();
  await logInAs();
  const { data } = await client.query({ query: GET_UNITS_QUERY });
  selectedUnitIdReactiveVar(data!.units![0]._id);
  selectedStoreIdReactiveVar(store);
  await putInCart('queijo minas', 2, store);
  // Delivery is chosen although this store is too far away, which makes the cart's claim true once
  // the delivery types have arrived.
  client.writeQuery({ query: DELIVERY_TYPE_QUERY, data: { deliveryType: 'DELIVERY' } });
  client.writeQuery({ query: TUTORIAL_POINTS_DONE_QUERY, data: { tutorialPointsDone: true } });
  jest.spyOn(console, 'warn').mockImplementation();

  // Counts all requests for the operation so far, so the retry is expected to bring the count to
  // 2, not to 1.
  const asked = (count: number) =>
    waitFor(() => expect(gateway.control.requests({ operation })).toHaveLength(count));
  const claims = () => screen.queryAllByText(claim);
  // Both answers are queued before rendering, because a screen can ask as soon as it mounts. They
  // are used in this order.
  gateway.control.next({ operation, hold: true, error: { message: 'Fora do ar' } });
  gateway.control.next({ operation, hold: true });
  await renderScreens({ Screen }, { gateway, history: [{ name: 'Screen', params: { id: 'none' } }] });
  await asked(1);
  expect(claims()).toEqual([]);
  gateway.control.release();
  // Finding this button proves that the failure has reached the screen, so the next check isn't
  // made too early.
  const tryAgain = await screen.findByRole('button', { name: 'Tentar novamente' });
  expect(claims()).toEqual([]);
  await userEvent.press(tryAgain);
  await asked(2);
  expect(claims()).toEqual([]);
  gateway.control.release();
  // The text may appear more than once, and one occurrence is enough.
  expect((await screen.findAllByText(truth))[0]).toBeOnTheScreen();
});
