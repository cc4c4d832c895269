/**
 * The rooms of packages/app/src, from the highest floor to the lowest. A room imports from its own floor or from those
 * below it. The README's "Layout" describes them.
 */
const floors = [
  ['app'],
  ['router'],
  ['screens'],
  ['components'],
  ['contexts'],
  ['hooks'],
  ['navigation'],
  ['rules'],
  ['resources', 'theme', 'services', 'graphql', 'client'],
  ['platform'],
  ['i18n', 'utils'],
];

const library = {
  regex: '^@react-navigation/',
  message: 'Take it from ~/navigation/library: the storefront has a navigation of its own behind it.',
};
const ownLibrary = ['navigation', 'router'];

/**
 * In `group`, a later pattern with `!` lifts an earlier ban, so the order counts: all components
 * are closed, then the kit itself is opened again.
 */
const kit = [
  {
    regex: '^~/(contexts|client|services|rules)/',
    message: 'The kit knows no context, document or client.',
  },
  {
    group: ['~/components/*/**', '!~/components/kit/**', '~/graphql/**', '!~/graphql/enums'],
    message: 'The kit knows no other group of components, and of the schema only its enumerations.',
  },
];

const limitImports = (files, patterns) => ({
  files,
  rules: { 'no-restricted-imports': ['error', { patterns }] },
});

/** A relative path stays inside its feature. Otherwise it could climb to a higher floor unseen. */
const outOfFeature = (steps) => ({
  regex: `^(\\.\\./){${steps}}`,
  message: 'Outside of this feature: import it from ~/.',
});

/**
 * The last override that matches a file replaces the rule's options instead of adding to them.
 * Each entry therefore repeats all patterns, and the entries go from the widest path to the
 * narrowest. A file in `screens/cart/` may write `../` but not `../../`, and one directly in
 * `screens/` not even `../`.
 */
function limitsOf(room, floor) {
  // For `components` on floor 3 this gives `app|router|screens`. On floor 0 it is empty, and the
  // pattern then fits no ordinary import.
  const higher = floors.slice(0, floor).flat().join('|');
  const patterns = [
    ...(ownLibrary.includes(room) ? [] : [library]),
    { regex: `^~/(${higher})/`, message: 'A room imports from its own floor or from those below it.' },
  ];
  const folder = `packages/app/src/${room}`;
  return [
    limitImports([`${folder}/**`], [...patterns, outOfFeature(3)]),
    limitImports([`${folder}/*/*`], [...patterns, outOfFeature(2)]),
    limitImports([`${folder}/*`], [...patterns, outOfFeature(1)]),
    ...(room === 'components'
      ? [limitImports([`${folder}/kit/**`], [...patterns, ...kit, outOfFeature(2)])]
      : []),
  ];
}

/**
 * `Intl.PluralRules`, for example, is reported.
 */
const phonesIntl = {
  object: 'Intl',
  allowProperties: ['DateTimeFormat', 'NumberFormat', 'Collator'],
  message: 'The phones’ JavaScript engine has no other.',
};

/**
 * Files outside the rooms only get the ban on the navigation library. The overrides replace it
 * room by room, and the one for tests must stay last to switch the rule off inside the rooms, too.
 */
export default {
  plugins: ['typescript', 'react', 'jest', 'import'],
  categories: { correctness: 'error' },
  rules: {
    'import/no-cycle': 'error',
    'react/rules-of-hooks': 'error',
    'react/exhaustive-deps': 'error',
    'react/react-in-jsx-scope': 'off',
    'react/display-name': 'off',
    'typescript/no-explicit-any': 'error',
    'no-restricted-properties': ['error', phonesIntl],
    'no-restricted-imports': ['error', { patterns: [library] }],
  },
  ignorePatterns: ['**/.expo/**', '**/.next/**', '**/dist/**', '**/node_modules/**', '**/*.d.ts'],
  overrides: [
    ...floors.flatMap((rooms, floor) => rooms.flatMap((room) => limitsOf(room, floor))),
    {
      files: ['packages/**/*.test.ts', 'packages/**/*.test.tsx', 'packages/app/src/**/testing.tsx'],
      rules: { 'no-restricted-imports': 'off' },
    },
  ],
};
