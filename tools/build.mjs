// Exports the app's bundles: node tools/build.mjs web|android|ios
import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { ensureInstalled, root } from './install.mjs';
import { step } from './run.mjs';

const outputs = { web: 'dist', android: 'dist/android', ios: 'dist/ios' };

const exported = (...options) => [`${root}node_modules/expo/bin/cli`, 'export', ...options];

/** Both phones' bundles as the tests need them: whole and compiled, but not made small, which takes the longest. */
export const bundleForPhones = () =>
  step(
    'phone bundles',
    process.execPath,
    exported('--platform', 'android', '--platform', 'ios', '--no-minify', '--output-dir', 'dist/phones'),
    { cwd: `${root}packages/app` },
  );

/** In KB, compressed: what every customer waits for. */
const largestFirstPage = 420;

export async function exportApp(platform, { env, output = outputs[platform] } = {}) {
  const passed = await step(
    { web: 'browser build', android: 'Android bundle', ios: 'iOS bundle' }[platform],
    process.execPath,
    exported('--platform', platform, '--output-dir', output),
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
