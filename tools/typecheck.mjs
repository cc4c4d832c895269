import { existsSync } from 'node:fs';
import { root } from './install.mjs';
import { step } from './run.mjs';

const tsc = (project) =>
  step(`types: ${project}`, process.execPath, [
    `${root}node_modules/typescript7/bin/tsc`,
    '--noEmit',
    // the incremental cache ignores changed compiler settings
    '--incremental',
    'false',
    '-p',
    project,
  ]);

if (!existsSync(`${root}packages/app/src/graphql/graphql-env.d.ts`)) {
  await step('types of the schema', 'npm', ['run', '-s', 'gql']);
}
const results = await Promise.all(['packages/app', 'packages/gateway', 'packages/web', 'e2e'].map(tsc));
process.exit(results.every(Boolean) ? 0 : 1);
