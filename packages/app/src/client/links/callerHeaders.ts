import { readTag } from '~/platform/readTag';

/** Tells the gateway whose customer asks, and from where. */
export const callerHeaders = (): Record<string, string> => ({
  'vd-origin': 'app',
  accountid: readTag('ACCOUNT_ID') ?? '',
});
