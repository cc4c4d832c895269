import { schemeOf } from '~/platform/outsideAddress';

/** The server names where the rules are: only a page of the web is shown inside the app. */
export const isDocument = (address: string | null | undefined) =>
  ['http', 'https'].includes(schemeOf(address) ?? '');
