/*
 * Checks which card data goes with an order for each way of paying, including leftovers of a card
 * that the customer no longer pays with. Each row gives the payment, the cards held in memory and
 * the expected card, installments and tokenized card.
 */
import type { TypedCard } from '~/client/localState';
import { orderPayment } from './orderPayment';

const card = { cardNumber: '4111 1111', holderDocument: '529.982', securityCode: '123' } as TypedCard;
/**
 * The installments differ, 2 and 3, so a result shows which card it was taken from.
 */
const held = {
  cardResponse: { card, type: 'credit_card' as const, installments: 2 },
  tokenizedCard: { id: 'card-1', installments: 3, securityCode: '456' },
};
/**
 * The typed card as it is sent: digits without spaces or dots.
 */
const typed = { ...card, cardNumber: '41111111', holderDocument: '529982' };
const debit = { ...held, cardResponse: { card, type: 'debit_card' as const, installments: 1 } };
const nothing = [null, null, null];
const saved = [null, 3, { id: 'card-1', securityCode: '456' }];

test.each([
  ['ONLINE', 'PIX', held, nothing],
  ['ONLINE', 'PICPAY', held, nothing],
  ['UPON_DELIVERY', null, held, nothing],
  ['UPON_DELIVERY', 'CREDIT_CARD', held, nothing],
  ['ONLINE', 'CREDIT_CARD', held, saved],
  ['ONLINE', 'CREDIT_CARD', { ...held, tokenizedCard: null }, [typed, 2, null]],
  ['ONLINE', 'DEBIT_CARD', debit, [typed, 1, null]],
  ['ONLINE', 'DEBIT_CARD', held, undefined],
  ['ONLINE', 'CREDIT_CARD', { ...debit, tokenizedCard: null }, undefined],
  ['ONLINE', 'CREDIT_CARD', {}, undefined],
] as const)('%s %s', (paymentType, onlinePaymentMethod, cards, sent) => {
  // Keeps undefined, a missing card, apart from three nulls, an order that needs none.
  const payment = orderPayment({ paymentType, onlinePaymentMethod }, cards);
  expect(payment && [payment.card, payment.installments, payment.tokenizedCard]).toEqual(sent);
});
