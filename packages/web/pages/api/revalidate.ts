import { timingSafeEqual } from 'node:crypto';
import type { NextApiRequest, NextApiResponse } from 'next';
import { forgetAnswers } from '../../src/server/memory';
import { openRetailer } from '../../src/server/retailer';

const { REVALIDATION_TOKEN = '' } = process.env;

function isAllowed(secret: unknown) {
  const [given, own] = [Buffer.from(String(secret)), Buffer.from(REVALIDATION_TOKEN)];
  return own.length > 0 && given.length === own.length && timingSafeEqual(given, own);
}

/** The pages of a store that are stored. */
const stored = ['', '/categorias'];

let working: Promise<unknown> = Promise.resolve();

/**
 * For the retailer's back office: has the stored pages of its stores, or of the one at "path", drawn anew at once. By
 * themselves they follow within a minute.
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

  // one page after the other, also for callers that come together: customers are served meanwhile
  const work = working.then(async () => {
    for (const slug of slugs)
      for (const page of stored) await response.revalidate(`/_tenants/${tenant}/${slug}${page}`);
  });
  working = work.catch(() => {});
  await work;
  return response.json({ revalidated: true });
}
