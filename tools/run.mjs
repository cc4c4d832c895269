// Starts programs of this repository, quietly and side by side.
import { spawn } from 'node:child_process';
import { performance } from 'node:perf_hooks';
import { root } from './install.mjs';

// nothing looks for the network, and no tool asks a question
export const quietEnv = {
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  NEXT_TELEMETRY_DISABLED: '1',
};

const seconds = (since) => `${((performance.now() - since) / 1000).toFixed(0)} s`;

/** Runs a command to its end; its output is shown only when it fails, or when `show` picks lines of it. */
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
