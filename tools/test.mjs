// Runs all checks: types, lint, unit tests, phone bundles, browser builds and customers' journeys.
import { availableParallelism } from 'node:os';
import { ensureChromium } from './chromium.mjs';
import { ensureInstalled, fail, root } from './install.mjs';

ensureInstalled();
const { step } = await import('./run.mjs');
const { bundleForPhones, exportApp } = await import('./build.mjs');

const chromium = ensureChromium();
if (!chromium) fail('The browser journeys need Chromium: install it, or name one in CHROMIUM_PATH.');

// other ports than those of `npm start`, which may be running
const env = { GATEWAY_PORT: '4100', APP_PORT: '8181', STOREFRONT_PORT: '8182', CHROMIUM_PATH: chromium };
const counts = { passed: 0, failed: 0 };
/** Reads Jest's last lines ("Tests: 1 failed, 8 passed, 9 total") and those of the journeys ("  8 passed (9s)"). */
const count = (output) => {
  for (const line of output.match(/^(Tests:.*| +\d+ (passed|failed)\b.*)$/gm) ?? [])
    for (const [, number, outcome] of line.matchAll(/(\d+) (passed|failed)/g))
      counts[outcome] += Number(number);
};

const cores = availableParallelism();
const npm = (name, ...args) => step(name, 'npm', ['run', '-s', ...args], { env });

const jest = [`${root}node_modules/jest/bin/jest.js`, '--ci', `--maxWorkers=${Math.min(4, cores)}`];
const unit = () => step('unit tests', process.execPath, jest, { cwd: `${root}packages/app`, read: count });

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
    { env, read: count },
  );
}

const checks = [browser, unit, () => npm('types', 'typecheck'), () => npm('lint', 'lint'), bundleForPhones];
const results = [];
// With fewer than eight cores the checks would take each other's time until some run out of theirs.
if (cores < 8) for (const check of checks) results.push(await check());
else results.push(...(await Promise.all(checks.map((check) => check()))));
console.log(`\n${counts.passed} passed, ${counts.failed} failed`);
process.exit(results.every(Boolean) ? 0 : 1);
