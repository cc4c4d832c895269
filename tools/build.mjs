// Exports the app's bundles: node tools/build.mjs web|android|ios
import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { ensureInstalled, root } from './install.mjs';
import { step } from './run.mjs';

const outputs = { web: 'dist', android: 'dist/android', ios: 'dist/ios' };

const expoExport = (...options) => [`${root}node_modules/expo/bin/cli`, 'export', ...options];

/** The tests only need to know that both phone bundles compile. Minifying takes the longest and is left out. */
export const bundleForPhones = () =>
  step(
    'phone bundles',
    process.execPath,
    expoExport('--platform', 'android', '--platform', 'ios', '--no-minify', '--output-dir', 'dist/phones'),
    { cwd: `${root}packages/app` },
  );

/** Limit for the compressed JavaScript of the first page, in KB: every customer waits for it. */
const largestFirstPage = 420;

export async function exportApp(platform, { env, output = outputs[platform] } = {}) {
  const passed = await step(
    { web: 'browser build', android: 'Android bundle', ios: 'iOS bundle' }[platform],
    process.execPath,
    expoExport('--platform', platform, '--output-dir', output),
    { cwd: `${root}packages/app`, env },
  );
  if (!passed || platform !== 'web') return passed;

  const size = sizeOfFirstPage(`${root}packages/app/${output}`);
  console.log(`    JavaScript of the first page: ${size} KB compressed, of ${largestFirstPage} at most`);
  return size <= largestFirstPage;
}

function sizeOfFirstPage(folder) {
  const page = readFileSync(`${folder}/index.html`, 'utf8');
  const scripts = [...page.matchAll(/<script[^>]+src="([^"]+)"/g)].map(([, path]) =>
    readFileSync(folder + path),
  );
  return Math.round(scripts.reduce((sum, script) => sum + gzipSync(script).length, 0) / 1024);
}

if (process.argv[1] === `${root}tools/build.mjs`) {
  ensureInstalled();
  process.exit((await exportApp(process.argv[2] ?? 'web')) ? 0 : 1);
}
