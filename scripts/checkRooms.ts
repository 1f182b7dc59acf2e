import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

// The folders of a layer stand in an order, so that each can be read without those above it. What this prints is the
// shortest way by which one of them is built on itself.

for (const layer of ['features', 'customer', 'attendant']) {
  const [shortest] = findCircles(readImports(layer)).sort((one, other) => one.length - other.length);
  if (!shortest) continue;
  console.error(`src/${layer}: a circle of folders.`);
  for (const { from, to, file } of shortest) console.error(`  ${from} takes from ${to}: ${file}`);
  process.exitCode = 1;
}

interface Import {
  from: string;
  to: string;
  file: string;
}

/** One file for each folder that takes something from another one. */
function readImports(layer: string): Import[] {
  const files = readdirSync(join('src', layer), { recursive: true, encoding: 'utf8' }).filter(
    name => /\.tsx?$/.test(name) && !name.includes('.test.'),
  );
  const imports = files.flatMap(name => {
    const file = join('src', layer, name);
    const [from = ''] = name.split(/[\\/]/);
    const folders = readFileSync(file, 'utf8').matchAll(new RegExp(`'@/${layer}/([^/']+)/`, 'g'));
    return [...folders].map(([, to = '']) => ({ from, to, file }));
  });
  const one = new Map(imports.filter(({ from, to }) => from !== to).map(found => [`${found.from} ${found.to}`, found]));
  return [...one.values()];
}

function findCircles(imports: Import[]) {
  return imports.flatMap(first => {
    const reached = new Set([first.to]);
    let ways = [[first]];
    while (ways.length) {
      const circle = ways.find(way => way.at(-1)?.to === first.from);
      if (circle) return [circle];
      ways = ways.flatMap(way =>
        imports
          .filter(({ from, to }) => from === way.at(-1)?.to && !reached.has(to) && reached.add(to))
          .map(next => [...way, next]),
      );
    }
    return [];
  });
}
