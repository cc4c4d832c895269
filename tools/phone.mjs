// Runs the app on a phone or emulator against this computer's sample gateway: node tools/phone.mjs android|ios
import { spawnSync } from 'node:child_process';
import { networkInterfaces } from 'node:os';
import { ensureInstalled, root } from './install.mjs';

ensureInstalled();
const platform = process.argv[2];
const host = Object.values(networkInterfaces())
  .flat()
  .find((it) => it.family === 'IPv4' && !it.internal)?.address;
const env = { ...process.env, BUILD_PLATFORM: platform, GATEWAY_HOST: process.env.GATEWAY_HOST ?? host };
const expo = (...args) =>
  spawnSync(process.execPath, [`${root}node_modules/expo/bin/cli`, ...args], {
    cwd: `${root}packages/app`,
    env,
    stdio: 'inherit',
  });

// expo's own template is one React Native ahead of the app
const generated = expo('prebuild', '--platform', platform, '--template', 'expo-template-bare-minimum@56.0.9');
process.exit(generated.status || expo(`run:${platform}`).status);
