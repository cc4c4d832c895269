// Everything that has to hold, side by side: types, lint, unit tests, bundles, browser builds, customers' journeys.
import { ensureChromium } from './chromium.mjs';
import { ensureInstalled, fail, root } from './install.mjs';

ensureInstalled();
const { step } = await import('./run.mjs');
const { bundleForPhones, exportApp } = await import('./build.mjs');

const chromium = ensureChromium();
if (!chromium) fail('The browser journeys need Chromium: install it, or name one in CHROMIUM_PATH.');

// ports of their own, so that a running `npm start` stays undisturbed
const env = { GATEWAY_PORT: '4100', APP_PORT: '8181', STOREFRONT_PORT: '8182', CHROMIUM_PATH: chromium };
const counts = { passed: 0, failed: 0 };
const count = (output) => {
  const [, failed = 0, passed = 0] =
    output.match(/^(?:Tests:)?\s*(?:(\d+) failed, )?(?:\d+ (?:skipped|todo), )*(\d+) passed/m) ?? [];
  counts.failed += Number(failed);
  counts.passed += Number(passed);
  return '';
};

const npm = (name, ...args) => step(name, 'npm', ['run', '-s', ...args], { env });

async function checks() {
  if (!(await npm('types of the schema', 'gql'))) return false;
  const results = await Promise.all([npm('types', 'typecheck'), npm('lint', 'lint')]);
  const jest = [`${root}node_modules/jest/bin/jest.js`, '--ci', '--maxWorkers=4'];
  results.push(await step('unit tests', process.execPath, jest, { cwd: `${root}packages/app`, show: count }));
  return results.every(Boolean);
}

async function browser() {
  const builds = await Promise.all([
    exportApp('web', { env, output: 'dist/web' }),
    npm('storefront build', 'build', '-w', '@quorvel/web'),
  ]);
  if (!builds.every(Boolean)) return false;
  return step(
    'customers’ journeys',
    process.execPath,
    [`${root}node_modules/@playwright/test/cli.js`, 'test'],
    { env, show: count },
  );
}

const results = await Promise.all([checks(), browser(), bundleForPhones()]);
console.log(`\n${counts.passed} passed, ${counts.failed} failed`);
process.exit(results.every(Boolean) ? 0 : 1);
