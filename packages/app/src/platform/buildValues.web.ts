import type { BuildValues } from './buildValues';

type Build = { tags?: BuildValues; accounts?: Partial<Record<string, BuildValues>> };

/** The configuration is written in when this module is compiled. */
const build: Build = JSON.parse(process.env.APP_MANIFEST ?? '{}').extra ?? {};

/** The retailer's own build serves no sample retailers. */
export const isForDevelopment = Boolean(build.accounts);

/**
 * A build for development serves every sample retailer, each at its own address: "azulao.localhost". Behind a hyphen
 * stands a copy of it with customers of its own, for tests that run side by side: "azulao-7.localhost".
 */
function sampleRetailer(): BuildValues {
  const host = typeof location === 'undefined' ? '' : location.hostname;
  const account = /^([\w-]+)\.localhost$/.exec(host)?.[1];
  return account && build.accounts ? { ...build.accounts[account.split('-')[0]], ACCOUNT_ID: account } : {};
}

const values: BuildValues = { ...build.tags, ...sampleRetailer() };

export const buildValues = (): BuildValues => values;
