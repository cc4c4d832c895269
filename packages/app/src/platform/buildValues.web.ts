import Constants from 'expo-constants';
import type { BuildValues } from './buildValues';

const build: { tags?: BuildValues; accounts?: Partial<Record<string, BuildValues>> } =
  Constants.expoConfig?.extra ?? {};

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
