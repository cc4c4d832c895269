import { readdirSync, readFileSync } from 'node:fs';
import { modified, root } from './install.mjs';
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

const app = `${root}packages/app/src`;

/** The documents' types are generated from the schema and from all files that hold documents. */
function areDocumentTypesOutdated() {
  const generated = modified(`${app}/graphql/graphql-cache.d.ts`);
  return (
    modified(`${root}packages/gateway/schema.graphql`) > generated ||
    readdirSync(app, { recursive: true })
      .filter((file) => /\.tsx?$/.test(file))
      .map((file) => `${app}/${file}`)
      .some((file) => modified(file) > generated && readFileSync(file, 'utf8').includes('graphql(`'))
  );
}

// `gql` alone would renew contract.json as well, and a unit test couldn't tell that an old one was committed
const renew = () => step('types of the documents', 'npm', ['run', '-s', 'gql:types']);
if (areDocumentTypesOutdated() && !(await renew())) process.exit(1);
const results = await Promise.all(['packages/app', 'packages/gateway', 'packages/web', 'e2e'].map(tsc));
process.exit(results.every(Boolean) ? 0 : 1);
