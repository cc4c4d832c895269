// The retailers' build values: one file and one folder of pictures for each.
const { existsSync, readdirSync, readFileSync } = require('node:fs');
const { properties, required } = require('./account.schema.json');

/** SVG drawings that the app shows itself become part of the build values. */
const drawings = { LOGO: 'logo.svg', SPLASH: 'splash.svg' };

/**
 * A retailer's build values. The samples point to the gateway on this computer; GATEWAY_HOST replaces "localhost",
 * which a phone can't reach.
 * @param {string} folder
 * @param {string} id
 * @returns {Record<string, string>}
 */
function readAccount(folder, id) {
  const { GATEWAY_HOST = 'localhost', GATEWAY_PORT = 4000 } = process.env;
  const text = readFileSync(`${folder}/${id}.json`, 'utf8');
  const values = JSON.parse(text.replaceAll('//localhost:4000', `//${GATEWAY_HOST}:${GATEWAY_PORT}`));
  delete values.$schema;
  const unknown = Object.keys(values).find((key) => !(key in properties));
  const missing = required.find((key) => !values[key]);
  if (unknown || missing) {
    const fault = unknown ? `has an unknown key, ${unknown}` : `lacks ${missing}`;
    throw new Error(`${folder}/${id}.json ${fault}. scripts/account.schema.json lists all keys.`);
  }
  for (const [key, file] of Object.entries(drawings)) {
    const drawing = `${folder}/${id}/${file}`;
    if (existsSync(drawing)) values[key] = readFileSync(drawing, 'utf8');
  }
  return values;
}

/** @param {string} folder */
const accountIds = (folder) =>
  readdirSync(folder)
    .filter((file) => file.endsWith('.json'))
    .map((file) => file.slice(0, -5));

module.exports = { readAccount, accountIds };
