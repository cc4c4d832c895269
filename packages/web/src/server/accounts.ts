import { join } from 'node:path';
import { accountIds, readAccount } from '../../../app/scripts/accounts';

export type Values = Record<string, string>;

const folder = join(process.cwd(), '../app/accounts');

/**
 * The retailers by the host that their shop is asked for at. What stands in no row is no shop: each host has stored pages
 * of its own, and whoever may invent hosts fills the disk.
 */
const table = new Map<string, Values>();
for (const id of accountIds(folder)) {
  const values = readAccount(folder, id);
  table.set(values.WEB_HOST ?? `${id}.localhost`, values);
  if (id === 'pomarim') table.set('localhost', values);
}

/** For tests that run side by side: "pomarim-0a1b2c3d.localhost" is a copy with customers of its own. */
const copy = process.env.SAMPLE_COPIES ? /^(\w+)-[\da-f]{8}(\.localhost)$/ : undefined;

/** The build values of the retailer whose shop stands at this host. */
export const accountOf = (host: string): Values | undefined =>
  table.get(copy ? host.replace(copy, '$1$2') : host);
