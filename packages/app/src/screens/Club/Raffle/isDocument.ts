import { schemeOf } from '~/platform/outsideAddress';

/** Whether an address from the server is a web page. Nothing else may open inside the app. */
export const isDocument = (address: string | null | undefined): address is string =>
  ['http', 'https'].includes(schemeOf(address) ?? '');
