import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { transformSync } from '@babel/core';

// Says within seconds where the React compiler would end a build (see babel.config.js), in phone-only files too.

/** The marks of the files that were as they should be, so that only the others are read. */
const CACHE = join(tmpdir(), 'react-compiler-checked.json');

const checked = new Set<string>(readChecked());
const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(
  name => /\.tsx?$/.test(name) && !name.includes('.test.'),
);
const found = files.map(name => check(join('src', name)));
writeFileSync(CACHE, JSON.stringify([...new Set([...checked, ...found.filter(Boolean)])]));
if (found.includes(undefined)) process.exitCode = 1;

/** Gives the mark of a file that is as it should be. */
function check(file: string) {
  const code = readFileSync(file, 'utf8');
  const mark = createHash('sha1').update(file).update(code).digest('base64');
  if (checked.has(mark)) return mark;
  try {
    transformSync(code, {
      filename: file,
      configFile: false,
      code: false,
      parserOpts: { plugins: file.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'] },
      plugins: [['babel-plugin-react-compiler', { target: '19', panicThreshold: 'all_errors' }]],
    });
    return mark;
  } catch (error) {
    console.error(error instanceof Error ? error.message : error);
    return undefined;
  }
}

function readChecked() {
  try {
    return JSON.parse(readFileSync(CACHE, 'utf8'));
  } catch {
    return [];
  }
}
