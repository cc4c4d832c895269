/*
 * Renders the unit line against a test gateway and changes the chosen unit through the reactive
 * variable. The queries for the button double as the check for the placeholder, which has no
 * button role.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { selectedUnitIdReactiveVar } from '~/client/variables';
import { openGateway, renderWithGateway } from '~/testing/renderWithGateway';
import { UnitSelectViewContainer } from './UnitSelectViewContainer';

/**
 * The digit completes a 24-character id, so `unit` must have one digit. `act` lets the resulting
 * renders finish before the next step.
 */
const choose = (unit: number) =>
  act(async () => void selectedUnitIdReactiveVar(`64f0c1a2b3d4e5f60000000${unit}`));
const line = () => screen.findByRole('button', { name: /Trocar a loja do clube/ });

test('the line names the unit, and shows a placeholder for a moment after a change', async () => {
  const gateway = await openGateway();
  await choose(1);
  const onTouch = jest.fn();
  const { rerender } = await renderWithGateway(<UnitSelectViewContainer onTouch={onTouch} />, { gateway });
  expect(await screen.findByText('POMARIM PALMEIRAS')).toBeOnTheScreen();
  expect(await line()).toHaveTextContent(/^Sua Loja: POMARIM PALMEIRAS/);

  // The new id differs from the settled one until the 200 ms timer fires, so the button is gone at
  // first and `line` has to wait for it.
  await choose(2);
  expect(screen.queryByRole('button')).toBeNull();
  await userEvent.press(await line());
  expect(onTouch).toHaveBeenCalledWith(true);

  await rerender(<UnitSelectViewContainer records={3} />);
  expect(await line()).toHaveTextContent(/^3 produto\(s\) em oferta na loja POMARIM ESTAÇÃO/);
  await rerender(<UnitSelectViewContainer records={3} loading />);
  expect(screen.queryByRole('button')).toBeNull();
});
