import { readdirSync, readFileSync } from 'node:fs';
import * as features from './index';

test('what both apps could share is passed on by the index', () => {
  const built = findExports('core', 'ui', 'features');
  expect(AT_HOME_IN_AN_APP.filter(name => built.has(name))).toEqual([]);
});

test('no name is lost on the way from the list to the index', () => {
  expect(Object.keys(features).length + AT_HOME_IN_AN_APP.length).toBe(381);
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

/** On the list, but built in one of the apps, which shares them with nobody. */
const AT_HOME_IN_AN_APP = ['YourAttendantPinModal', 'useGenerateAttendantPin'];
