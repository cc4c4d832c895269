import { createHash } from 'node:crypto';
import accounts from '../app/scripts/accounts.js';
import { earlyPress, lostScripts } from './src/shell/inlineScripts.mjs';

const folder = new URL('../app/accounts', import.meta.url).pathname;
const retailers = accounts.accountIds(folder).map((id) => accounts.readAccount(folder, id));
const originsOf = (addresses) =>
  [...new Set(addresses.filter(Boolean).map((address) => new URL(address).origin))].join(' ');

/** The only foreign script is Google's library for maps. */
const maps = originsOf(['https://maps.googleapis.com', ...retailers.map(({ MAPS_URL }) => MAPS_URL)]);
/** The pages also send requests to the retailers' gateways, and to the services for postal codes and error reports. */
const services = originsOf([
  'https://viacep.com.br',
  ...retailers.flatMap(({ API_URL, POSTAL_CODE_URL, SENTRY_DSN }) => [API_URL, POSTAL_CODE_URL, SENTRY_DSN]),
]);

const hashes = [lostScripts, earlyPress].map(
  (script) => `'sha256-${createHash('sha256').update(script).digest('base64')}'`,
);

const contentPolicy = [
  "default-src 'self'",
  `script-src 'self' ${hashes.join(' ')} ${maps}`,
  "style-src 'self' 'unsafe-inline'", // React Native Web's styles
  'img-src * data: blob:',
  "font-src 'self' data:",
  `connect-src 'self' ${maps} ${services}`,
  'frame-src https:',
  "object-src 'none'",
  "base-uri 'self'",
  "form-action 'self'",
  "frame-ancestors 'none'",
].join('; ');

const headers = {
  'X-Content-Type-Options': 'nosniff',
  'X-Frame-Options': 'DENY',
  // Other sites see only the host, by which Google checks the key for its maps: the rest of an address can hold a
  // customer's e-mail or document.
  'Referrer-Policy': 'strict-origin-when-cross-origin',
  'Permissions-Policy': 'camera=(self), geolocation=(self), microphone=(self)',
  // the development server writes other scripts into the pages
  ...(process.env.NODE_ENV === 'production' && {
    'Content-Security-Policy': contentPolicy,
    'Strict-Transport-Security': 'max-age=31536000', // a year
  }),
};

// Packages written for React Native. Inside node_modules, Turbopack applies the `resolveExtensions` below only to
// packages in this list.
const nativePackages = [
  '@quorvel/app',
  'expo',
  'expo-asset',
  'expo-clipboard',
  'expo-constants',
  'expo-document-picker',
  'expo-font',
  'expo-location',
  'expo-modules-core',
  '@expo/vector-icons',
  '@gorhom/bottom-sheet',
  '@react-native-community/netinfo',
  '@react-navigation/core',
  '@react-navigation/elements',
  '@react-navigation/native',
  '@shopify/flash-list',
  'react-native-gesture-handler',
  'react-native-keyboard-controller',
  'react-native-mmkv',
  'react-native-reanimated',
  'react-native-safe-area-context',
  'react-native-screens',
  'react-native-svg',
  'react-native-worklets',
];

/** @type {import('next').NextConfig} */
export default {
  reactStrictMode: true,
  // keeps the development server from writing files into the repository
  agentRules: false,
  // a shared runtime would write a script into the pages, which the content policy forbids
  experimental: { agentUpgrade: false, turbopackSharedRuntime: false, scrollRestoration: true },
  poweredByHeader: false,
  typescript: { ignoreBuildErrors: true }, // checked by `npm run typecheck`, with the schema's types
  allowedDevOrigins: ['127.0.0.1'],
  bundlePagesRouterDependencies: true, // React Native packages can't be loaded by Node as they are
  images: { disableStaticImages: true }, // an imported picture is its address, as React Native's Image takes it
  transpilePackages: nativePackages,
  compiler: { define: { __DEV__: process.env.NODE_ENV !== 'production', 'process.env.EXPO_OS': 'web' } },
  turbopack: {
    root: new URL('../..', import.meta.url).pathname,
    resolveAlias: {
      'react-native': './src/reactNative.js',
      'react-native/Libraries/*': './src/emptyModule.js',
      'react-native/src/*': './src/emptyModule.js',
    },
    resolveExtensions: [
      '.site.tsx',
      '.site.ts',
      '.web.tsx',
      '.web.ts',
      '.web.jsx',
      '.web.js',
      '.tsx',
      '.ts',
      '.jsx',
      '.js',
      '.mjs',
      '.json',
    ],
    rules: {
      '*.wasm': { type: 'asset' },
      '*.ttf': { type: 'asset' },
      '*.woff2': { type: 'asset' },
      '*.png': { type: 'asset' },
      '*.jpg': { type: 'asset' },
    },
  },
  // these are the framework's internal paths; a customer who opened one could see another retailer's shop
  redirects: async () => [{ source: '/_tenants/:path*', destination: '/', permanent: false }],
  headers: async () => [
    { source: '/:path*', headers: Object.entries(headers).map(([key, value]) => ({ key, value })) },
  ],
  async rewrites() {
    // the host becomes the tenant: /centro on loja.example leads to /_tenants/loja.example/centro
    const has = [{ type: 'host', value: '(?<tenant>[^:]+)' }];
    return {
      beforeFiles: [
        { source: '/', has, destination: '/_tenants/:tenant' },
        {
          // leaves out the framework's own folders, but not a store whose name only begins like one ("apiai")
          source: '/:store((?!(?:_next|_tenants|api)(?:/|$))[^/.]+)/:path*',
          has,
          destination: '/_tenants/:tenant/:store/:path*',
        },
      ],
    };
  },
};
