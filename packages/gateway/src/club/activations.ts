import type { Account } from '../account';
import { moment } from '../clock';
import type { Consumer } from '../consumer';

const sampleActivations = ({ now }: Account, { id }: Consumer) =>
  new Map<string, string>(id === 'maria' ? [['ative-2', moment(now(), -1, '18:05')]] : []);

/** The offers that a customer has activated, and when. */
export const activationsOf = (account: Account, consumer: Consumer) =>
  account.recordOf(consumer, sampleActivations);
