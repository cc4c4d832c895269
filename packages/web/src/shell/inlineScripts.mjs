import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** Leaves out the lines of comments, because every page holds the script. */
const shorten = (script) => script.replace(/^ *\/\/.*\n/gm, '');

// The only scripts that are written into the pages. The content policy allows them by their hashes.
export const lostScripts = shorten(
  readFileSync(join(process.cwd(), '../app/plugins/lostScripts.js'), 'utf8'),
);
export const earlyPress = shorten(readFileSync(join(process.cwd(), 'src/shell/earlyPress.js'), 'utf8'));
