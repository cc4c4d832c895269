/*
 * Checks that an order is charged to the payment chosen last, even after several changes of mind
 * and with presses made during a save. Each row is a sequence of choices on one open pair of
 * screens: a choice is saved, the summary orders, the gateway refuses, and the customer goes back
 * for the next choice. State from earlier rounds therefore stays in place, which is what could
 * charge the wrong card.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { Gateway } from '../../../../../../gateway/src/gateway';
import { client } from '~/client/client';
import { DELIVERY_TYPE_QUERY } from '~/client/localState';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { readyToOrder } from '~/testing/readyToOrder';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { CartSummary } from '../CartSummary/CartSummary';
import { PaymentMethod } from './PaymentMethod';

/**
 * Doesn't wait, so the element must already be on the screen.
 */
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));

async function typeCard(cardNumber: string) {
  const fields = {
    'Informe o número do cartão': cardNumber,
    'Informe o nome impresso no cartão': 'Maria Oliveira',
    'Informe a validade do cartão': '1299',
    'Informe o CVV, o código de segurança': '123',
    'Informe o CPF do titular': '52998224725',
    'Informe a data de nascimento do titular': '12041988',
  };
  for (const [name, text] of Object.entries(fields))
    await fireEvent.changeText(screen.getByTestId(name), text);
  await press('Avançar com este cartão');
}

/**
 * The card itself is known by its id, so only the security code is entered.
 */
async function confirmSavedCard() {
  await fireEvent.changeText(screen.getByTestId('cardFormCvvInput'), '456');
  await press('confirmSavedCard');
}

/**
 * The numbers differ so that the order's variables tell which card was charged.
 */
const [credit, debit] = ['4111111111111111', '5555555555554444'];

/** For each way to pay: its row, what the customer enters, the summary's words, and what the order is charged to. */
const ways = {
  credit: ['101-credit_card', () => typeCard(credit), 'Cartão de crédito', { cardNumber: credit }, null],
  saved: ['card-1', confirmSavedCard, 'Cartão de crédito', null, { id: 'card-1', securityCode: '456' }],
  debit: ['101-debit_card', () => typeCard(debit), 'Cartão de débito', { cardNumber: debit }, null],
  pix: ['101-pix', () => {}, 'Pix', null, null],
} as const;

let gateway: Gateway;
beforeEach(async () => {
  gateway = await openGateway();
  selectedStoreIdReactiveVar('101');
  await logInAs();
  await readyToOrder();
  client.writeQuery({ query: DELIVERY_TYPE_QUERY, data: { deliveryType: 'DELIVERY' } });
  await renderScreens({ checkout_payment_method: PaymentMethod, checkout_summary: CartSummary }, { gateway });
  jest.spyOn(console, 'warn').mockImplementation();
});

// in one of these rows, each way to pay follows each other one
test.each([
  'credit saved credit',
  'debit credit debit',
  'credit pix saved',
  'saved debit saved',
  'saved pix credit',
  'pix debit pix',
])(
  'an order is charged to the latest choice, whatever is pressed while that is saved: %s',
  async (choices) => {
    const { control } = gateway;
    const sent = (operation: string) => control.requests({ operation });
    const untilSent = (operation: string, count: number) =>
      waitFor(() => expect(sent(operation)).toHaveLength(count));
    // Preparing the cart may already have saved a payment, so the rounds count from here: the
    // third one waits for saves + 3.
    const saves = sent('SaveCartOnlinePaymentMethod').length;

    for (const [index, choice] of choices.split(' ').entries()) {
      const [row, enter, words, card, tokenizedCard] = ways[choice as keyof typeof ways];
      const pix = await screen.findByTestId('paymentType101-pix');
      control.next({ operation: 'SaveCartOnlinePaymentMethod', hold: true });
      await press(`paymentType${row}`);
      await enter();
      // The save has reached the gateway and is held there, so the next press surely falls into
      // the time of saving.
      await untilSent('SaveCartOnlinePaymentMethod', saves + index + 1);
      // This press must have no effect. Otherwise the summary would say Pix, or the next round
      // would count one save too many.
      await userEvent.press(pix);
      control.release();

      const finish = await screen.findByRole('button', { name: 'Finalizar compra' });
      expect(await screen.findByText(`Online - ${words}`)).toBeOnTheScreen();
      // A refusal keeps the cart full for the next round. It has no code, so the customer stays on
      // the summary.
      control.next({ operation: 'CreateCartOrder', error: { message: 'Agora não' } });
      await fireEvent.press(finish);
      await untilSent('CreateCartOrder', index + 1);
      // Both fields are compared, null included, so a card left from an earlier round fails the
      // test.
      expect(sent('CreateCartOrder')[index].variables).toMatchObject({ card, tokenizedCard });
      // Going back has to wait until the refused order has ended.
      await waitFor(() => expect(finish).not.toBeBusy());
      await fireEvent.press(screen.getByRole('button', { name: 'Voltar' }));
    }
  },
);
