import { timingSafeEqual } from 'node:crypto';
import type { NextApiRequest, NextApiResponse } from 'next';
import { forgetAnswers } from '../../src/server/rememberAnswers';
import { openRetailer } from '../../src/server/retailer';

const { REVALIDATION_TOKEN = '' } = process.env;

function isAllowed(secret: unknown) {
  const [given, own] = [Buffer.from(String(secret)), Buffer.from(REVALIDATION_TOKEN)];
  return own.length > 0 && given.length === own.length && timingSafeEqual(given, own);
}

/** The pages that the server stores for each store, by their path below the store's. */
const storedPages = ['', '/categorias'];

let lastRun: Promise<unknown> = Promise.resolve();

/**
 * Renders the stored pages of a retailer again, or only those of the store at `path`. A back office calls this after a
 * change; otherwise the pages show the change within a minute.
 */
export default async function revalidate(request: NextApiRequest, response: NextApiResponse) {
  const { secret, account_id: host, path } = request.query;
  if (!isAllowed(secret)) return response.status(401).json({ revalidated: false });

  const tenant = String(host);
  forgetAnswers(tenant);
  const retailer = await openRetailer(tenant).catch(() => undefined);
  const slugs = (retailer?.stores ?? []).flatMap(({ slug }) =>
    slug && (!path || path === `/${slug}`) ? [slug] : [],
  );
  if (!slugs.length) return response.status(404).json({ revalidated: false });

  // renders one page at a time, even for several calls at once, so that the server can still serve customers
  const run = lastRun.then(async () => {
    for (const slug of slugs)
      for (const page of storedPages) await response.revalidate(`/_tenants/${tenant}/${slug}${page}`);
  });
  lastRun = run.catch(() => {});
  await run;
  return response.json({ revalidated: true });
}
