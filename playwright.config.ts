/*
 * Runs the browser journeys in `e2e` at phone size, with Brazilian locale and time zone.
 * Playwright starts the gateway, the exported app and the storefront, and waits for each port
 * before a test begins. Nothing is built here: `dist/web` and the storefront's production build
 * have to exist already.
 */
import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import { findChromium } from './tools/chromium.mjs';

/**
 * Environment values are strings, so they fit the commands and `env` as they are, while `port`
 * needs `Number`.
 */
const { GATEWAY_PORT = '4100', APP_PORT = '8181', STOREFRONT_PORT = '8182' } = process.env;
const quiet = [
  '--disable-quic',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
];

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: Math.min(4, availableParallelism()),
  timeout: 60_000,
  reporter: 'line',
  expect: { timeout: 10_000 },
  use: {
    baseURL: `http://localhost:${APP_PORT}`,
    viewport: { width: 390, height: 844 },
    locale: 'pt-BR',
    timezoneId: 'America/Sao_Paulo',
    launchOptions: { executablePath: findChromium(), args: quiet },
  },
  webServer: [
    {
      command: 'node --import tsx src/main.ts',
      cwd: 'packages/gateway',
      port: Number(GATEWAY_PORT),
      env: { GATEWAY_PORT, OTHER_TYPE_NAMES: '1' },
    },
    { command: `node tools/serve.mjs packages/app/dist/web ${APP_PORT}`, port: Number(APP_PORT) },
    {
      command: `node ../../node_modules/next/dist/bin/next start -p ${STOREFRONT_PORT}`,
      cwd: 'packages/web',
      port: Number(STOREFRONT_PORT),
      env: { GATEWAY_PORT, SAMPLE_COPIES: '1', REVALIDATION_TOKEN: 'sample', NEXT_TELEMETRY_DISABLED: '1' },
    },
  ],
});
