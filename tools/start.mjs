// Starts the sample gateway, the app's browser build and the storefront, and stops them together.
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { ensureInstalled, fail, root } from './install.mjs';
import { quietEnv } from './run.mjs';

const gatewayPort = Number(process.env.GATEWAY_PORT ?? 4000);
const appPort = Number(process.env.APP_PORT ?? 8081);
const storefrontPort = Number(process.env.STOREFRONT_PORT ?? 8082);
const retailers = [
  ['', 'Pomarim: loja e clube'],
  ['azulao.', 'Azulão: só a loja'],
  ['girassol.', 'Girassol: só o clube'],
  ['tresbandeiras.', 'Três Bandeiras: um clube com três bandeiras'],
  ['fechado.', 'Mercado Aurora: fora do ar'],
];

ensureInstalled();
for (const [port, setting] of [
  [gatewayPort, 'GATEWAY_PORT'],
  [appPort, 'APP_PORT'],
  [storefrontPort, 'STOREFRONT_PORT'],
]) {
  if (!(await isFree(port))) {
    fail(
      `Port ${port} is taken by another program. Stop it, or choose another port: ${setting}=${port + 10} npm start`,
    );
  }
}

const children = [
  run('gateway', process.execPath, ['--import', 'tsx', 'src/main.ts'], `${root}packages/gateway`),
  run(
    'app',
    process.execPath,
    [`${root}node_modules/expo/bin/cli`, 'start', '--localhost', '--port', `${appPort}`],
    `${root}packages/app`,
  ),
  run(
    'storefront',
    process.execPath,
    [`${root}node_modules/next/dist/bin/next`, 'dev', '-p', `${storefrontPort}`],
    `${root}packages/web`,
  ),
];
let stopping = false;
process.on('SIGINT', () => stop(0));
process.on('SIGTERM', () => stop(0));

console.log('Starting; the first page takes a few seconds to build …');
await answer(`http://localhost:${gatewayPort}/`);
await answer(`http://localhost:${appPort}/`);
await answer(`http://localhost:${storefrontPort}/`);
console.log('\nOpen one of the sample retailers at phone width (390 × 844):\n');
for (const [host, text] of retailers) console.log(`  http://${host}localhost:${appPort}`.padEnd(44) + text);
console.log(
  `\nThe storefront, for any window: http://localhost:${storefrontPort}, http://azulao.localhost:${storefrontPort}`,
);
console.log('\nCtrl+C stops all of them.');

function run(name, command, args, cwd) {
  const child = spawn(command, args, {
    cwd,
    env: { ...quietEnv, GATEWAY_PORT: `${gatewayPort}`, BROWSER: 'none' },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  const show = (chunk) => process.stdout.write(`${chunk}`.replace(/^(?=.)/gm, `[${name}] `));
  if (name === 'gateway' || process.env.VERBOSE) child.stdout.on('data', show);
  child.stderr.on('data', show);
  child.on('exit', (code) => {
    if (!stopping) console.error(`\nThe ${name} has ended by itself (code ${code}); stopping.`);
    stop(1);
  });
  return child;
}

function stop(code) {
  if (stopping) return;
  stopping = true;
  for (const child of children) child.kill();
  process.exitCode = code;
  setTimeout(() => process.exit(code), 500).unref();
}

/** A server that listens on one address family alone takes the port as well. */
async function isFree(port) {
  for (const host of ['127.0.0.1', '::1']) {
    const free = await new Promise((resolve) => {
      const probe = createServer()
        .once('error', (error) => resolve(error.code !== 'EADDRINUSE'))
        .once('listening', () => probe.close(() => resolve(true)))
        .listen(port, host);
    });
    if (!free) return false;
  }
  return true;
}

async function answer(address) {
  while (!stopping) {
    const up = await fetch(address).then(
      () => true,
      () => false,
    );
    if (up) return;
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
}
