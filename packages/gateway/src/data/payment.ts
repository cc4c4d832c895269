/*
 * Lists the ways to pay: a fixed list for paying online, and one built for each cart for paying at
 * the handover, whose wording depends on the delivery type.
 */
import type { Cart, OnlineMethod } from '../shop/cart';

export const onlineMethods: { method: OnlineMethod; installments?: number; saveCardEnabled?: boolean }[] = [
  { method: 'CREDIT_CARD', installments: 3, saveCardEnabled: true },
  { method: 'DEBIT_CARD' },
  { method: 'PIX' },
  { method: 'PICPAY' },
];

interface OfflineMethod {
  key: string;
  name: string;
  picture?: string;
  acceptChange?: boolean;
  message?: string;
}

/** The ways to pay when the order is handed over, at the customer's door or at the store's counter. */
export function offlineMethods({ deliveryType }: Cart): OfflineMethod[] {
  // Any delivery type other than "PICK_UP" gets the wording for the customer's door.
  const [place, message] =
    deliveryType === 'PICK_UP'
      ? ['na retirada', 'A maquininha fica no balcão de retirada.']
      : ['na entrega', 'O entregador leva a maquininha.'];
  // The keys stay the same for both delivery types; only the names and messages of the two cards
  // vary. Cash alone accepts change.
  return [
    { key: 'dinheiro', name: 'Dinheiro', picture: '💵', acceptChange: true },
    { key: 'credito', name: `Cartão de crédito ${place}`, picture: '💳', message },
    { key: 'debito', name: `Cartão de débito ${place}`, picture: '💳', message },
    {
      key: 'alimentacao',
      name: 'Vale-alimentação',
      picture: '🥗',
      message: 'Bebidas alcoólicas não podem ser pagas com vale.',
    },
    { key: 'cheque', name: 'Cheque' },
  ];
}
