import type { BuildValues } from './buildValues';

type Build = { tags?: BuildValues; accounts?: Partial<Record<string, BuildValues>> };

/** Expo replaces APP_MANIFEST by the app's configuration when it compiles this module. */
const build: Build = JSON.parse(process.env.APP_MANIFEST ?? '{}').extra ?? {};

/** Only builds for development contain the sample retailers. */
export const isForDevelopment = Boolean(build.accounts);

/**
 * A build for development serves each sample retailer at its own address, such as "azulao.localhost".
 * "azulao-7.localhost" is a copy of it with its own customers, for tests that run side by side.
 */
function sampleRetailer(): BuildValues {
  const host = typeof location === 'undefined' ? '' : location.hostname;
  const account = /^([\w-]+)\.localhost$/.exec(host)?.[1];
  return account && build.accounts ? { ...build.accounts[account.split('-')[0]], ACCOUNT_ID: account } : {};
}

const values: BuildValues = { ...build.tags, ...sampleRetailer() };

export const buildValues = (): BuildValues => values;
