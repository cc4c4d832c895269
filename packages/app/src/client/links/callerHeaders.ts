import { readTag } from '~/platform/readTag';

/** Tells the gateway which retailer's app sends the request. */
export const callerHeaders = (): Record<string, string> => ({
  'vd-origin': 'app',
  accountid: readTag('ACCOUNT_ID') ?? '',
});
