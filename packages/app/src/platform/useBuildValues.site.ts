/*
 * Gives components the build values that a provider of `PageValues` has set for their page, or an
 * empty object without a provider.
 */
import { createContext, useContext } from 'react';
import type { BuildValues } from './buildValues';

export const PageValues = createContext<BuildValues>({});

export const useBuildValues = (): BuildValues => useContext(PageValues);
