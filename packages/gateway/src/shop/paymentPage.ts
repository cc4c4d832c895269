/*
 * Shows a purchase with a button to pay it, or a confirmation once it is paid. A press stores the
 * time in paidAt, from which statusOf later sees that a PicPay order is paid.
 */
import { currency } from '~/utils/currency';
import type { Account } from '../account';
import { writePage } from '../textPages';
import { findOrder } from './orderHistory';

/** Imitates a payment service's page. A press on its button pays the order. */
export function paymentPage(account: Account, orderId: string, isPressed: boolean): string | null {
  const order = findOrder(account, orderId);
  if (!order) return null;
  // Changes the stored order itself. A second press keeps the first time.
  if (isPressed) order.paidAt ??= account.now().toISOString();
  const purchase = `${account.retailer.name}, compra ${order.id}`;
  return order.paidAt
    ? writePage({
        title: 'Pagamento confirmado',
        picture: '✅',
        paragraphs: [purchase, 'Você já pode voltar para o aplicativo da loja.'],
      })
    : writePage({
        title: 'Pagar com PicPay',
        picture: '💳',
        paragraphs: [purchase],
        action: `Pagar ${currency(order.total)}`,
      });
}
