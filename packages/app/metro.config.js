const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const browserPage = require('./plugins/browserPage');
const { indexesIn } = require('./plugins/directImports');

const config = getDefaultConfig(__dirname);
const values = getConfig(__dirname).exp.extra;

// Metro caches compiled modules, and one of them holds the retailer's build values. A build with other values or other
// compiler plugins needs a cache of its own.
const compilers = ['directImports', 'minify'].map((name) => `${__dirname}/plugins/${name}.js`);
config.cacheVersion = compilers
  .reduce((hash, file) => hash.update(readFileSync(file)), createHash('sha1').update(JSON.stringify(values)))
  .digest('hex');
config.transformer.minifierPath = compilers[1];
config.resolver.assetExts.push('wasm'); // the barcode reader of browsers

/** Modules that libraries import, but that never run in the browser build: each pattern matches "importer import". */
const unusedInBrowsers = [
  / react-native-screens$/, // only phones use it
  /Animated\.js .*(FlatList|SectionList)$/,
  // needed by the library's own tab bar and search bar, which the app doesn't show
  /@react-navigation\/.* (color|.*(BottomTabItem|HeaderSearchBar)\.js)$/,
  /rxjs\/.* tslib$/, // only needed for stream types that the app doesn't use
  /i18n\/pt\/.* \.\/web(Forms)?$/, // texts that only the storefront shows
];

/** Patterns that have matched nothing so far: after a library's update they may no longer fit. */
const unmatched = new Set(unusedInBrowsers);

config.resolver.resolveRequest = (context, name, platform) => {
  const request = `${context.originModulePath} ${name}`;
  const unused = platform === 'web' && unusedInBrowsers.find((pattern) => pattern.test(request));
  if (unused) {
    unmatched.delete(unused);
    return { type: 'empty' };
  }
  // The GraphQL client only reads, changes and prints documents. The whole package also validates and runs them, and is
  // four times as large.
  return context.resolveRequest(context, name === 'graphql' ? 'graphql/language' : name, platform);
};

// In the browser build a module runs when it is first used, so that the first page doesn't wait for all of them.
config.transformer.getTransformOptions = async (_entries, { platform }) => ({
  transform: { experimentalImportSupport: true, inlineRequires: platform === 'web' },
});

module.exports = browserPage(config, values, (graph) => [...unmatched, ...indexesIn(graph)]);
