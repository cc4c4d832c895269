import { buildValues, type BuildValues } from './buildValues';

/**
 * Components read build values with this hook: the storefront's server renders pages for many retailers at once, and
 * each page has its own values.
 */
export const useBuildValues = (): BuildValues => buildValues();
