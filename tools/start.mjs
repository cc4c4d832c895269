// Starts the sample gateway, the app's browser build and the storefront, and stops them together.
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { accountIds, readAccount } from '../packages/app/scripts/accounts.js';
import { ensureInstalled, fail, root } from './install.mjs';
import { quietEnv } from './run.mjs';

const accounts = `${root}packages/app/accounts`;
const defaultPorts = { GATEWAY_PORT: 4000, APP_PORT: 8081, STOREFRONT_PORT: 8082 };
/**
 * Keeps the order of `defaultPorts`; the destructuring below and the settings suggested for taken
 * ports rely on it.
 */
const ports = Object.entries(defaultPorts).map(([setting, port]) => Number(process.env[setting] ?? port));
const [gatewayPort, appPort, storefrontPort] = ports;

/** What is printed beside each sample retailer's address. A new retailer has shop and club. */
const samples = {
  azulao: { text: 'só a loja' },
  girassol: { text: 'só o clube', hasShop: false },
  tresbandeiras: { text: 'um clube com três bandeiras', hasShop: false },
  fechado: { text: 'fora do ar', hasShop: false },
};

ensureInstalled();
const retailers = readRetailers();
const taken = await findTaken(ports);
if (taken.length) {
  let others = ports;
  // Moves all three ports together until none is taken: 4000, 8081 and 8082 become 4010, 8091 and
  // 8092, then 4020 and so on.
  do others = others.map((port) => port + 10);
  while ((await findTaken(others)).length);
  const settings = Object.keys(defaultPorts).map((setting, index) => `${setting}=${others[index]}`);
  fail(`Taken by another program: port ${taken.join(', ')}. Stop it, or choose other ports:
${settings.join(' ')} npm start`);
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
/**
 * The children's exit handlers read this too. They run as events, after this synchronous stretch,
 * so the declaration is in place by then.
 */
let stopping = false;
process.on('SIGINT', () => stop(0));
process.on('SIGTERM', () => stop(0));

console.log('Starting; the first page takes a few seconds to build …');
await untilAnswering(`http://localhost:${gatewayPort}/`);
await untilAnswering(`http://localhost:${appPort}/`);
await untilAnswering(`http://localhost:${storefrontPort}/`);
console.log('\nOpen a retailer at phone width (390 × 844), or its storefront at any:\n');
for (const { id, name } of retailers) {
  const { text = 'loja e clube', hasShop = true } = samples[id] ?? {};
  // Without a shop the second entry is false and is printed as 36 blanks, which keeps the names in
  // one column.
  const addresses = [appPort, hasShop && storefrontPort].map(
    (port) => port && `http://${id}.localhost:${port}`,
  );
  console.log(`  ${addresses.map((address) => (address || '').padEnd(36)).join('')}${name}: ${text}`);
}
console.log('\nCtrl+C stops all of them.');

function readRetailers() {
  try {
    return accountIds(accounts).map((id) => ({ id, name: readAccount(accounts, id).APP_NAME }));
  } catch (error) {
    fail(error.message);
  }
}

function run(name, command, args, cwd) {
  const child = spawn(command, args, {
    cwd,
    env: { ...quietEnv, GATEWAY_PORT: `${gatewayPort}`, BROWSER: 'none' },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  // Puts the name before each line that has text; blank lines stay bare.
  const show = (chunk) => process.stdout.write(`${chunk}`.replace(/^(?=.)/gm, `[${name}] `));
  if (name === 'gateway' || process.env.VERBOSE) child.stdout.on('data', show);
  child.stderr.on('data', show);
  // One server is of no use without the others, so the end of any child stops them all with code
  // 1.
  child.on('exit', (code) => {
    if (!stopping) console.error(`\nThe ${name} has ended by itself (code ${code}); stopping.`);
    stop(1);
  });
  return child;
}

function stop(code) {
  // The first call decides the exit code. Killing the children sets off their exit handlers, which
  // call `stop(1)`; without this guard Ctrl+C would end with 1 instead of 0.
  if (stopping) return;
  stopping = true;
  for (const child of children) child.kill();
  process.exitCode = code;
  // Forces the exit if something still keeps the process alive after half a second. `unref` stops
  // the timer itself from delaying an earlier end.
  setTimeout(() => process.exit(code), 500).unref();
}

async function findTaken(candidates) {
  const free = await Promise.all(candidates.map(isFree));
  return candidates.filter((_, index) => !free[index]);
}

/** Tries both address families: a server on only one of them takes the port as well. */
async function isFree(port) {
  for (const host of ['127.0.0.1', '::1']) {
    const free = await new Promise((resolve) => {
      // Only EADDRINUSE means taken: a computer without IPv6 fails on `::1` with another error,
      // and the port still counts as free. Success is reported after the probe has closed, so the
      // port is available again.
      const probe = createServer()
        .once('error', (error) => resolve(error.code !== 'EADDRINUSE'))
        .once('listening', () => probe.close(() => resolve(true)))
        .listen(port, host);
    });
    if (!free) return false;
  }
  return true;
}

async function untilAnswering(address) {
  // Ends on `stopping` as well, or a server that died would be awaited forever.
  while (!stopping) {
    // `fetch` rejects only when no response comes, so an error page counts as answering too.
    const up = await fetch(address).then(
      () => true,
      () => false,
    );
    if (up) return;
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
}
