const { createHash } = require('node:crypto');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const browserPage = require('./plugins/browserPage');

const config = getDefaultConfig(__dirname);
const values = getConfig(__dirname).exp.extra;

// The browser build carries the retailer's values inside a module, which Metro would keep for the next retailer.
config.cacheVersion = createHash('sha1').update(JSON.stringify(values)).digest('hex');

/** The client reads, changes and prints documents; what checks and runs them is four times as large. */
const standIns = { graphql: 'graphql/language', '@0no-co/graphql.web': 'graphql/language' };

/** Lists that nobody animates, and readers of what a browser reads by itself. */
const unusedInBrowsers = /Animated\.js .*(FlatList|SectionList)$|extractTransform\.js \.\/transform(ToRn)?$/;

config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && unusedInBrowsers.test(`${context.originModulePath} ${name}`)
    ? { type: 'empty' }
    : context.resolveRequest(context, standIns[name] ?? name, platform);

// A browser runs a module when something first uses it, and not all of them before the first page.
config.transformer.getTransformOptions = async (_entries, { platform }) => ({
  transform: { experimentalImportSupport: true, inlineRequires: platform === 'web' },
});

module.exports = browserPage(config, values);
