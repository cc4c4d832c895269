import type { TypedCard } from '~/client/localState';
import { orderPayment } from './orderPayment';

const card = { cardNumber: '4111 1111', holderDocument: '529.982', securityCode: '123' } as TypedCard;
const held = {
  cardResponse: { card, installments: 2 },
  tokenizedCard: { id: 'card-1', installments: 3, securityCode: '456' },
};
const typed = { ...card, cardNumber: '41111111', holderDocument: '529982' };
const nothing = [null, null, null];
const saved = [null, 3, { id: 'card-1', securityCode: '456' }];

test.each([
  ['ONLINE', 'PIX', held, nothing],
  ['ONLINE', 'PICPAY', held, nothing],
  ['UPON_DELIVERY', null, held, nothing],
  ['UPON_DELIVERY', 'CREDIT_CARD', held, nothing],
  ['ONLINE', 'CREDIT_CARD', held, saved],
  ['ONLINE', 'CREDIT_CARD', { ...held, tokenizedCard: null }, [typed, 2, null]],
  ['ONLINE', 'DEBIT_CARD', held, [typed, 2, null]],
  ['ONLINE', 'CREDIT_CARD', {}, nothing],
] as const)('%s %s', (paymentType, onlinePaymentMethod, cards, [number, installments, token]) => {
  expect(orderPayment({ paymentType, onlinePaymentMethod }, cards)).toEqual({
    card: number,
    installments,
    tokenizedCard: token,
  });
});
