import { join } from 'node:path';
import { accountIds, readAccount } from '../../../app/scripts/accounts';

export type Values = Record<string, string>;

const folder = join(process.cwd(), '../app/accounts');

/**
 * The retailers by the host of their shop. No other host may have pages: the server stores pages for each host, so
 * invented hosts could fill its disk.
 */
const retailers = new Map<string, Values>();
for (const id of accountIds(folder)) {
  const values = readAccount(folder, id);
  retailers.set(values.WEB_HOST ?? `${id}.localhost`, values);
  if (id === 'pomarim') retailers.set('localhost', values);
}

/** Tests that run at the same time use copies of a shop, such as "pomarim-0a1b2c3d.localhost", each with its customers. */
const copy = process.env.SAMPLE_COPIES ? /^(\w+)-[\da-f]{8}(\.localhost)$/ : undefined;

/** The build values of the retailer whose shop stands at this host. */
export const accountOf = (host: string): Values | undefined =>
  retailers.get(copy ? host.replace(copy, '$1$2') : host);
