// Runs the app on a phone or emulator against this computer's sample gateway: node tools/phone.mjs android|ios
// With "project" behind it, it only generates the native project.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { networkInterfaces } from 'node:os';
import { ensureInstalled, fail, root } from './install.mjs';

const [platform, task = 'run'] = process.argv.slice(2);
if (!['android', 'ios'].includes(platform) || !['run', 'project'].includes(task))
  fail('Name the platform: node tools/phone.mjs android|ios [project]');
ensureInstalled();
const host = Object.values(networkInterfaces())
  .flat()
  .find((it) => it.family === 'IPv4' && !it.internal)?.address;
const env = { ...process.env, BUILD_PLATFORM: platform, GATEWAY_HOST: process.env.GATEWAY_HOST ?? host };
const app = `${root}packages/app`;
const expo = (...args) =>
  spawnSync(process.execPath, [`${root}node_modules/expo/bin/cli`, ...args], {
    cwd: app,
    env,
    stdio: 'inherit',
  });

// Expo updates an existing native project, but leaves another retailer's link addresses in it. The note says whose
// project it is; a different retailer begins with a new one.
const project = `${app}/${platform}`;
const note = `${project}/retailer.txt`;
const retailer = env.BUILD_ACCOUNT ?? 'pomarim';
const isSame = existsSync(note) && readFileSync(note, 'utf8') === retailer;
if (!isSame) rmSync(project, { recursive: true, force: true });

// Expo's default template is for a newer React Native than the app's
const generated = expo('prebuild', '--platform', platform, '--template', 'expo-template-bare-minimum@56.0.9');
if (generated.status !== 0) process.exit(generated.status ?? 1);
writeFileSync(note, retailer);
if (task === 'run') process.exit(expo(`run:${platform}`).status);
