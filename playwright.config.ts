import { execFileSync } from 'node:child_process';
import { defineConfig } from '@playwright/test';

const chromium = process.env.CHROMIUM_PATH ?? execFileSync('which', ['chromium'], { encoding: 'utf8' }).trim();
const offline = ['--disable-quic', '--disable-background-networking', '--disable-component-update', '--disable-sync'];
export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  reporter: 'line',
  use: { viewport: { width: 412, height: 800 }, launchOptions: { executablePath: chromium, args: offline } },
  webServer: [
    { command: 'node packages/gateway/src/plain.mjs', port: 4000 },
    { command: 'node tools/serve.mjs packages/app/dist 8110', port: 8110 },
    {
      command: 'node ../../node_modules/next/dist/bin/next start -H 127.0.0.1 -p 8111',
      cwd: 'packages/web',
      port: 8111,
      env: { NEXT_TELEMETRY_DISABLED: '1' },
    },
  ],
});
