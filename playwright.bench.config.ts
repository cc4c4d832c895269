import { defineConfig } from '@playwright/test';
import journeys from './playwright.config';

const [gateway, app] = [journeys.webServer].flat();

/** The shop on a slow phone: `npm run bench`. */
export default defineConfig({
  ...journeys,
  testMatch: '*.bench.ts',
  workers: 1,
  webServer: [gateway!, app!],
});
