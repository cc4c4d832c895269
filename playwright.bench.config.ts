import { defineConfig } from '@playwright/test';
import journeys from './playwright.config';

/** Measures the shop and the storefront on a slow phone: `npm run bench`. */
export default defineConfig({
  ...journeys,
  testMatch: '*.bench.ts',
  workers: 1,
});
