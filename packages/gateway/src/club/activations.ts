import type { Account } from '../account';
import { moment } from '../clock';
import type { Consumer } from '../consumer';

const sampleActivations = ({ now }: Account, { id }: Consumer) =>
  new Map<string, string>(id === 'maria' ? [['ative-2', moment(now(), -1, '18:05')]] : []);

/** When a consumer activated which offer. */
export const activationsOf = (account: Account, consumer: Consumer) =>
  account.recordOf(consumer, sampleActivations);
