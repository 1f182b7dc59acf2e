import { readdirSync, readFileSync } from 'node:fs';
import * as features from './index';

test('what is built is passed on by the index', () => {
  const built = findExports('core', 'ui', 'features');
  expect(STILL_TO_COME.filter(name => built.has(name))).toEqual([]);
});

test('no name is lost on the way from the list to the index', () => {
  expect(Object.keys(features).length + STILL_TO_COME.length).toBe(381);
  expect(Object.values(features)).not.toContain(undefined);
});

function findExports(...layers: string[]) {
  const files = layers.flatMap(layer =>
    readdirSync(`src/${layer}`, { recursive: true, encoding: 'utf8' })
      .filter(file => /\.tsx?$/.test(file) && !file.includes('test'))
      .map(file => readFileSync(`src/${layer}/${file}`, 'utf8')),
  );
  const declarations = files.flatMap(text => [
    ...text.matchAll(/^export (?:async )?(?:const|function|enum|class) (\[.+?\]|\w+)/gms),
  ]);
  return new Set(declarations.flatMap(([, names = '']) => names.match(/\w+/g) ?? []));
}

/**
 * Yet to be built, or at home in one of the apps. Whoever builds a shared one takes it off here and adds it to the index.
 */
const STILL_TO_COME = `
  YourAttendantPinModal useGenerateAttendantPin
`
  .trim()
  .split(/\s+/);
