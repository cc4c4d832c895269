// Runs one command of this repository and prints a line with its result.
import { spawn } from 'node:child_process';
import { performance } from 'node:perf_hooks';
import { root } from './install.mjs';

// the tools neither check for updates online nor ask questions
export const quietEnv = {
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  NEXT_TELEMETRY_DISABLED: '1',
};

const seconds = (since) => `${((performance.now() - since) / 1000).toFixed(0)} s`;

/** Runs a command to its end. Its output is printed if it fails; after a success only what `show` picks from it. */
export function step(name, command, args, { env, cwd = root, read, show } = {}) {
  const started = performance.now();
  return new Promise((resolve) => {
    const child = spawn(command, args, {
      cwd,
      env: { ...quietEnv, CI: '1', ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    const keep = (chunk) => (output += chunk);
    child.stdout.on('data', keep);
    child.stderr.on('data', keep);
    child.on('error', (error) => (output += error.message));
    child.on('close', (code) => {
      const passed = code === 0;
      read?.(output);
      console.log(`${passed ? '✓' : '✗'} ${name} (${seconds(started)})`);
      const shown = passed ? show?.(output) : output;
      if (shown) console.log(shown.trimEnd().replace(/^/gm, '    '));
      resolve(passed);
    });
  });
}
