/**
 * Loads the browser's `buildValues` afresh for several host names and checks which retailer's
 * values result.
 */
const extra = {
  tags: { ACCOUNT_ID: 'pomarim', APP_NAME: 'Pomarim', MAPS_URL: 'maps' },
  accounts: { azulao: { ACCOUNT_ID: 'azulao', APP_NAME: 'Azulão' } },
};

// "azulao-7" takes its name from the account "azulao", the part before the hyphen, keeps
// "azulao-7" as its id and gets MAPS_URL from the common tags.
test.each([
  ['azulao.localhost', extra, { ACCOUNT_ID: 'azulao', APP_NAME: 'Azulão', MAPS_URL: 'maps' }],
  ['azulao-7.localhost', extra, { ACCOUNT_ID: 'azulao-7', APP_NAME: 'Azulão', MAPS_URL: 'maps' }],
  ['novo.localhost', extra, { ...extra.tags, ACCOUNT_ID: 'novo' }],
  ['localhost', extra, extra.tags],
  ['azulao.example.com', extra, extra.tags],
  ['azulao.localhost', { tags: extra.tags }, extra.tags],
])('the address %s determines the retailer in a browser', (hostname, build, values) => {
  // The module computes its values once, while it loads, so each case needs its own copy, loaded
  // after the manifest and the address are set.
  jest.isolateModules(() => {
    process.env.APP_MANIFEST = JSON.stringify({ extra: build });
    Object.defineProperty(global, 'location', { value: { hostname }, configurable: true });
    expect(jest.requireActual('./buildValues.web').buildValues()).toEqual(values);
  });
});
