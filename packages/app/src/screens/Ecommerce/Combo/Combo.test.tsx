import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { Combo } from './Combo';

async function open(id?: string) {
  const gateway = await openGateway();
  selectedStoreIdReactiveVar('101');
  await logInAs();
  await renderScreens({ combo: Combo }, { gateway, history: [{ name: 'combo', params: { id } }] });
  return gateway.control;
}

test('two quick presses add the combo once', async () => {
  const control = await open('4');
  control.next({ operation: 'AddComboToCart', hold: true });
  const button = await screen.findByRole('button', { name: 'Adicionar combo ao carrinho' });
  const press = () => button.props.onClick({ nativeEvent: {} });
  // the second comes before the button shows that it is busy
  await act(async () => {
    press();
    press();
  });
  await waitFor(() => expect(control.requests({ operation: 'AddComboToCart' })).toHaveLength(1));
  control.release();
  await screen.findByText('Combo adicionado ao carrinho');
  expect(control.requests({ operation: 'AddComboToCart' })).toHaveLength(1);
  await screen.findByLabelText(/^Carrinho: .* 4 itens$/);

  // this combo has no description
  expect(screen.queryByText('Informações adicionais')).toBeNull();
});

test('a combo that cannot be added says so', async () => {
  const control = await open('1');
  control.next({ operation: 'AddComboToCart', error: { message: 'Fora do ar' } });
  await userEvent.press(await screen.findByRole('button', { name: 'Adicionar combo ao carrinho' }));
  expect(await screen.findByText(/Um erro inesperado aconteceu/)).toBeOnTheScreen();
});

test.each([undefined, 'none'])('there is no combo %s', async (id) => {
  const control = await open(id);
  await screen.findByText('Não encontramos este combo');
  expect(control.requests({ operation: 'Combo' })).toHaveLength(id ? 1 : 0);
});
