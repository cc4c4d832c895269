const { readFileSync } = require('node:fs');
const { dirname, join, relative } = require('node:path');

const rxjs = join(dirname(require.resolve('rxjs/package.json')), 'dist/esm5/index.js');
const apollo = dirname(require.resolve('@apollo/client/package.json'));

function indexOf(name) {
  if (name === 'rxjs') return rxjs;
  if (name === '@apollo/client') return join(apollo, 'core/index.js');
  return name.startsWith('@apollo/client/')
    ? join(apollo, name.slice('@apollo/client'.length), 'index.js')
    : null;
}

const read = new Map();

/** What an index passes on: [name, [name there, file or package]]. */
function passedOn(index) {
  if (!read.has(index)) {
    const exports = readFileSync(index, 'utf8').matchAll(/export \{([^}]+)\} from ["'](.+)["']/g);
    const entries = [...exports].flatMap(([, names, from]) =>
      names.split(',').map((entry) => {
        const [name, alias = name] = entry.trim().split(' as ');
        return [alias, [name, from]];
      }),
    );
    read.set(index, new Map(entries));
  }
  return read.get(index);
}

/** The module that holds what an index calls `name`, and its name there. */
function origin(index, name) {
  const [next, from] = passedOn(index).get(name) ?? [];
  if (!from) return [name, index];
  const file = from.startsWith('.') ? join(dirname(index), from.replace(/(\.js)?$/, '.js')) : indexOf(from);
  return file ? origin(file, next) : [next, from];
}

/**
 * An index brings all of its package along, and Metro drops nothing. What a module names of these two packages is
 * taken from where it is written instead.
 */
module.exports = ({ types }) => ({
  visitor: {
    'ImportDeclaration|ExportNamedDeclaration'(path, { filename }) {
      const { source, specifiers } = path.node;
      const index = source && indexOf(source.value);
      if (!index || !specifiers.every(({ type }) => /^(Im|Ex)portSpecifier$/.test(type))) return;

      const origins = specifiers.map(({ imported, local }) => origin(index, (imported ?? local).name));
      if (!origins.length || origins.some(([, from]) => from === index)) return;
      path.replaceWithMultiple(
        origins.map(([name, from], place) => {
          const specifier = {
            ...specifiers[place],
            [path.isImportDeclaration() ? 'imported' : 'local']: types.identifier(name),
          };
          const file = from.startsWith('/')
            ? relative(dirname(filename), from).replace(/^(?!\.)/, './')
            : from;
          return { ...path.node, specifiers: [specifier], source: types.stringLiteral(file) };
        }),
      );
    },
  },
});
