const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const browserPage = require('./plugins/browserPage');
const { indexesIn } = require('./plugins/directImports');

const config = getDefaultConfig(__dirname);
const values = getConfig(__dirname).exp.extra;

// Metro keeps a module as it was compiled, and would keep it for the next retailer, whose values stand inside one.
const compilers = ['directImports', 'minify'].map((name) => `${__dirname}/plugins/${name}.js`);
config.cacheVersion = compilers
  .reduce((hash, file) => hash.update(readFileSync(file)), createHash('sha1').update(JSON.stringify(values)))
  .digest('hex');
config.transformer.minifierPath = compilers[1];
config.resolver.assetExts.push('wasm'); // reads barcodes in browsers

/** Importer and import of what the libraries bring into the first page, and nothing there runs. */
const unusedInBrowsers = [
  / react-native-screens$/, // a phone's own
  /Animated\.js .*(FlatList|SectionList)$/,
  /@react-navigation\/.* (color|.*(BottomTabItem|HeaderSearchBar)\.js)$/, // tabs, menus and searches as it draws them
  /rxjs\/.* tslib$/, // reads streams of other kinds
  /i18n\/pt\/.* \.\/web(Forms)?$/, // the storefront's texts
];

const unfitted = new Set(unusedInBrowsers);

config.resolver.resolveRequest = (context, name, platform) => {
  const request = `${context.originModulePath} ${name}`;
  const unused = platform === 'web' && unusedInBrowsers.find((pattern) => pattern.test(request));
  if (unused) {
    unfitted.delete(unused);
    return { type: 'empty' };
  }
  // the client reads, changes and prints documents; what checks and runs them is four times as large
  return context.resolveRequest(context, name === 'graphql' ? 'graphql/language' : name, platform);
};

// A browser runs a module when something first uses it, and not all of them before the first page.
config.transformer.getTransformOptions = async (_entries, { platform }) => ({
  transform: { experimentalImportSupport: true, inlineRequires: platform === 'web' },
});

module.exports = browserPage(config, values, (graph) => [...unfitted, ...indexesIn(graph)]);
