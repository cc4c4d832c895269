const { readFileSync } = require('node:fs');
const { dirname, join, relative } = require('node:path');

const packages = join(__dirname, '../../../node_modules');

const apollo = [
  'cache',
  'errors',
  'incremental',
  'link',
  'link/http',
  'react',
  'utilities',
  'utilities/internal',
];
const navigation = ['core', 'elements', 'native', 'routers'];

/** Libraries whose index exports far more than the first page needs. */
const indexes = {
  rxjs: 'rxjs/dist/esm/index.js',
  graphql: 'graphql/language/index.mjs',
  '@apollo/client': '@apollo/client/core/index.js',
  ...Object.fromEntries(apollo.map((part) => [`@apollo/client/${part}`, `@apollo/client/${part}/index.js`])),
  ...Object.fromEntries(
    navigation.map((part) => [`@react-navigation/${part}`, `@react-navigation/${part}/lib/module/index.js`]),
  ),
};

const knownOrigins = {};

/** Where each export of a library's index really comes from: the module (or the library itself), and its name there. */
function originsIn(library) {
  if (knownOrigins[library]) return knownOrigins[library];
  const origins = (knownOrigins[library] = new Map());
  const index = join(packages, indexes[library]);
  const text = readFileSync(index, 'utf8').replace(/\/\*.*?\*\//gs, '');
  // defined in the index itself: `export const map = …`
  for (const [, name] of text.matchAll(/^export (?:const|function|class) (\w+)/gm))
    origins.set(name, { module: library, name });
  // from another module: `export * from './map'`, or `export { map as mapTo } from './map'`
  for (const [, names, from = library] of text.matchAll(
    /^export (?:\*|{([^}]*)})(?: from ["'](.+)["'])?;/gm,
  )) {
    const further = indexes[from] ? originsIn(from) : new Map();
    if (!names) further.forEach((origin, name) => origins.set(name, origin));
    for (const entry of names?.split(',') ?? []) {
      const [name, handedOnAs = name] = entry.trim().split(' as ');
      const module = from.startsWith('.') ? join(dirname(index), from) : from;
      origins.set(handedOnAs, further.get(name) ?? { module, name });
    }
  }
  return origins;
}

/**
 * Rewrites imports from a library's index to import from the module that defines them: `import { map } from 'rxjs'`
 * then loads one operator instead of all. Re-exports (`export { Header } from …`) are rewritten in the same way.
 */
module.exports = ({ types: t }) => ({
  visitor: {
    'ImportDeclaration|ExportNamedDeclaration'(path, { filename }) {
      const { source, specifiers, loc } = path.node;
      const origins = indexes[source?.value] && originsIn(source.value);
      const originOf = ({ imported, local }) => {
        const origin = origins?.get((path.isImportDeclaration() ? imported : local)?.name);
        return origin?.module === source.value ? undefined : origin;
      };
      if (!origins || !specifiers.some(originOf)) return;

      const declare = (specifier, from) =>
        path.isImportDeclaration()
          ? t.importDeclaration([specifier], from)
          : t.exportNamedDeclaration(null, [specifier], from);
      const leadDirectly = (specifier) => {
        const { module, name } = originOf(specifier) ?? {};
        if (!module) return declare(specifier, source);
        const file = module.startsWith('/') ? `./${relative(dirname(filename), module)}` : module;
        const direct = path.isImportDeclaration()
          ? t.importSpecifier(specifier.local, t.identifier(name))
          : t.exportSpecifier(t.identifier(name), specifier.exported);
        return declare(direct, t.stringLiteral(file));
      };
      // Metro needs `loc` to tell an import from a `require`
      path.replaceWithMultiple(specifiers.map((specifier) => ({ ...leadDirectly(specifier), loc })));
    },
  },
});

/**
 * Libraries whose index is still in the build, although every export comes from another module: `originsIn` no longer
 * understands how that index is written.
 */
module.exports.indexesIn = (graph) =>
  Object.keys(indexes).filter((library) => {
    const leadsElsewhere = [...originsIn(library).values()].every(({ module }) => module !== library);
    return leadsElsewhere && graph.dependencies.has(join(packages, indexes[library]));
  });
