const { readFileSync } = require('node:fs');
const { join } = require('node:path');

/** Where each name that a layer's index exports comes from, by the index. */
const places = new Map(['@/common', '@/core', '@/ui'].map(index => [index, findPlaces(index)]));

function findPlaces(index) {
  const text = readFileSync(join(__dirname, 'src', index.slice(2), 'index.ts'), 'utf8');
  const exported = [...text.matchAll(/^export \{([^}]*)\} from '([^']+)';$/gm)];
  return new Map(
    exported.flatMap(([, names, place]) =>
      names.split(',').map(name => [name.trim().replace(/^type /, ''), place.replace(/^\./, index)]),
    ),
  );
}

/**
 * Has modules take each name from where it stands instead of from its layer's index. Through the indexes everything
 * hangs together, and a browser could leave no part of the app for later.
 */
module.exports = ({ types: t }) => {
  /** One import or export for each name. */
  const split = (path, kind, create) => {
    const { source, specifiers } = path.node;
    const placesOfIndex = places.get(source?.value);
    if (!placesOfIndex) return;

    path.replaceWithMultiple(
      specifiers.map(specifier => {
        const { name } = specifier.imported ?? specifier.local;
        const place = placesOfIndex.get(name);
        if (!place) throw path.buildCodeFrameError(`${source.value} doesn't export ${name}.`);
        return { ...create(specifier, t.stringLiteral(place)), [kind]: path.node[kind] };
      }),
    );
  };

  return {
    visitor: {
      ImportDeclaration: path => split(path, 'importKind', (name, from) => t.importDeclaration([name], from)),
      ExportNamedDeclaration: path =>
        split(path, 'exportKind', (name, from) => t.exportNamedDeclaration(null, [name], from)),
    },
  };
};
