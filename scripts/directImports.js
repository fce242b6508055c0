const { readFileSync } = require('node:fs');
const { dirname, join, relative } = require('node:path');

const libraries = [
  '@react-navigation/native',
  '@react-navigation/core',
  '@react-navigation/routers',
];

const known = new Map();

/** Where a package's index takes each of its names from, as `{file, name}`; name `*` is the whole file. */
function namesOf(library) {
  if (known.has(library)) return known.get(library);
  const folder = join(dirname(require.resolve(`${library}/package.json`)), 'lib/module');
  const index = readFileSync(join(folder, 'index.js'), 'utf8');
  const names = new Map();
  for (const [, other] of index.matchAll(/export \* from ['"](@[^'"]+)['"]/g)) {
    for (const [name, source] of namesOf(other)) names.set(name, source);
  }
  for (const [, name, file] of index.matchAll(/import \* as (\w+) from ['"](\.[^'"]+)['"]/g)) {
    names.set(name, { file: join(folder, file), name: '*' });
  }
  for (const [, list, file] of index.matchAll(/export \{([^}]+)\} from ['"](\.[^'"]+)['"]/g)) {
    for (const item of list.split(',')) {
      const [name, exported = name] = item.trim().split(/\s+as\s+/);
      names.set(exported, { file: join(folder, file), name });
    }
  }
  known.set(library, names);
  return names;
}

/**
 * Imports what is named from the file that holds it, in place of the package's index, which brings
 * the whole package along.
 */
module.exports = ({ types: t }) => ({
  name: 'direct-imports',
  visitor: {
    ImportDeclaration(path, { filename }) {
      const { source, specifiers, importKind } = path.node;
      if (importKind === 'type' || !libraries.includes(source.value)) return;
      const names = namesOf(source.value);
      const direct = [];
      path.node.specifiers = specifiers.filter((specifier) => {
        const found =
          t.isImportSpecifier(specifier) &&
          specifier.importKind !== 'type' &&
          names.get(specifier.imported.name);
        if (!found) return true;
        const { local } = specifier;
        const next =
          found.name === '*'
            ? t.importNamespaceSpecifier(local)
            : t.importSpecifier(local, t.identifier(found.name));
        // Relative, as the bundler keeps what it transformed for other copies of the project too.
        const file = relative(dirname(filename), found.file).replaceAll('\\', '/');
        direct.push(
          t.importDeclaration([next], t.stringLiteral(file.startsWith('.') ? file : `./${file}`)),
        );
        return false;
      });
      if (direct.length === 0) return;
      if (path.node.specifiers.length > 0) direct.push(path.node);
      path.replaceWithMultiple(direct);
    },
  },
});
