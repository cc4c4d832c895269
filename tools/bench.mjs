// Measures what a customer waits for: the cache, the first page, and the shop on a processor slowed down four times.
import { ensureChromium } from './chromium.mjs';
import { ensureInstalled, fail, root } from './install.mjs';

ensureInstalled();
const { step } = await import('./run.mjs');
const { exportApp } = await import('./build.mjs');

/**
 * Handed on as CHROMIUM_PATH, so the Playwright configuration launches this same browser instead
 * of searching again.
 */
const chromium = ensureChromium();
if (!chromium) fail('The shop is measured in Chromium: install it, or name one in CHROMIUM_PATH.');

const env = { GATEWAY_PORT: '4100', APP_PORT: '8181', CHROMIUM_PATH: chromium };
const run = (name, args, show, cwd) => step(name, process.execPath, args, { env, show, cwd });
/**
 * Keeps lines such as `first page 812 ms median`; without any, `undefined` makes `step` print
 * nothing more.
 */
const figures = (output) => output.match(/^.*\d+ ms .*$/gm)?.join('\n');

/**
 * The order matters: the last step serves what the two builds wrote. A failed step gives false,
 * which skips the rest, as does a first page over its size limit.
 */
const passed =
  (await run('cache', ['--import', 'tsx', 'bench/cache.ts'], (output) => output, `${root}packages/app`)) &&
  (await exportApp('web', { env, output: 'dist/web' })) &&
  (await step('storefront build', 'npm', ['run', '-s', 'build', '-w', '@quorvel/web'], { env })) &&
  (await run(
    'shop on a processor slowed four times',
    [`${root}node_modules/@playwright/test/cli.js`, 'test', '--config', 'playwright.bench.config.ts'],
    figures,
  ));
process.exit(passed ? 0 : 1);
