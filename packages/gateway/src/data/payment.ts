import type { OnlineMethod } from '../shop/cart';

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

const machine = { picture: '💳', message: 'O entregador leva a maquininha.' };

export const offlineMethods: OfflineMethod[] = [
  { key: 'dinheiro', name: 'Dinheiro', picture: '💵', acceptChange: true },
  { key: 'credito', name: 'Cartão de crédito na entrega', ...machine },
  { key: 'debito', name: 'Cartão de débito na entrega', ...machine },
  {
    key: 'alimentacao',
    name: 'Vale-alimentação',
    picture: '🥗',
    message: 'Bebidas alcoólicas não podem ser pagas com vale.',
  },
  { key: 'cheque', name: 'Cheque' },
];
