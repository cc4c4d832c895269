import { roundToCents } from '~/rules/cartTotals';
import type { Account } from '../account';
import { moment } from '../clock';
import type { Consumer } from '../consumer';
import { refuse } from '../errors';

interface Cashback {
  /** Will be taken off the next purchase. */
  activated: number;
  available: number;
  updatedAt: string;
}

const sampleCashback = ({ now }: Account, { id }: Consumer): { balance: Cashback | null } => ({
  balance: id === 'maria' ? { activated: 0, available: 18.75, updatedAt: moment(now(), -1, '22:40') } : null,
});

/** Null until the first purchase that earns cashback. */
export const cashbackOf = (account: Account, consumer: Consumer) =>
  account.recordOf(consumer, sampleCashback).balance;

export function activateCashback(account: Account, consumer: Consumer): Cashback {
  const balance = cashbackOf(account, consumer);
  if (!balance?.available) throw refuse('Você ainda não tem cashback para usar');
  if (balance.activated) throw refuse('Seu desconto de cashback já está ativo');
  balance.activated = balance.available;
  balance.available = 0;
  balance.updatedAt = account.now().toISOString();
  return balance;
}

/** After a purchase: the activated cashback is spent, and 2 % of the payment is earned. */
export function settleCashback(account: Account, consumer: Consumer, paid: number) {
  const record = account.recordOf(consumer, sampleCashback);
  record.balance = {
    activated: 0,
    available: roundToCents((record.balance?.available ?? 0) + paid * 0.02),
    updatedAt: account.now().toISOString(),
  };
}
