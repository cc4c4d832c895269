// Installs the npm packages if the lock file has changed since the last install, so that a fresh clone just works.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { createHash } from 'node:crypto';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));
const stamp = `${root}node_modules/.installed-lock`;
const needed = [20, 19, 4];

export function ensureInstalled() {
  const running = process.versions.node.split('.').map(Number);
  const firstDifference = needed.findIndex((part, i) => running[i] !== part);
  if (firstDifference >= 0 && running[firstDifference] < needed[firstDifference]) {
    fail(`This project needs Node ${needed.join('.')} or newer; this is Node ${process.versions.node}.`);
  }
  const lock = createHash('sha256')
    .update(readFileSync(`${root}package-lock.json`))
    .digest('hex');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lock) return;
  // npm's own record is newer than the lock file: somebody has installed by hand
  if (modified(`${root}node_modules/.package-lock.json`) > modified(`${root}package-lock.json`)) {
    return writeFileSync(stamp, lock);
  }
  console.log('Installing packages …');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) fail('The packages could not be installed; npm says why above.');
  writeFileSync(stamp, lock);
}

/** When a file was last changed. 0 if there is none. */
export const modified = (file) => (existsSync(file) ? statSync(file).mtimeMs : 0);

export function fail(message) {
  console.error(`\n${message}\n`);
  process.exit(1);
}
