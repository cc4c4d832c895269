/*
 * Redirects to the retailer's configured domain, or to an address derived from the tenant, and
 * answers 404 for an unknown tenant.
 */
import type { GetServerSideProps } from 'next';
import { normalizeHost } from '../../../src/server/normalizeHost';
import { openRetailer } from '../../../src/server/retailer';

/** Leads the retailer's staff to their own site. */
export const getServerSideProps: GetServerSideProps = async ({ params }) => {
  const tenant = String(params?.tenant);
  const retailer = await openRetailer(tenant);
  if (!retailer) return { notFound: true };
  const domain = retailer.company?.phygitalDomain?.replace('http://', 'https://');
  const destination = `https://${domain ? normalizeHost(domain) : `web.${tenant}/admin`}`;
  return { redirect: { destination, permanent: false } };
};

/**
 * Renders nothing, since each outcome above is a redirect or a 404.
 */
export default function Admin() {
  return null;
}
