import type { OnlineMethod } from '../shop/cart';

export const onlineMethods: { method: OnlineMethod; installments?: number; saveCardEnabled?: boolean }[] = [
  { method: 'CREDIT_CARD', installments: 3, saveCardEnabled: true },
  { method: 'DEBIT_CARD' },
  { method: 'PIX' },
  { method: 'PICPAY' },
];

export const offlineMethods = [
  { key: 'dinheiro', name: 'Dinheiro', acceptChange: true },
  { key: 'credito', name: 'Cartão de crédito na entrega', message: 'O entregador leva a maquininha.' },
  { key: 'debito', name: 'Cartão de débito na entrega', message: 'O entregador leva a maquininha.' },
  {
    key: 'alimentacao',
    name: 'Vale-alimentação',
    message: 'Bebidas alcoólicas não podem ser pagas com vale.',
  },
];
