import { createHash } from 'node:crypto';
import { readFileSync, rmSync, writeFileSync } from 'node:fs';

/** More parts would take the processor from the first. */
const PARTS = 2;

/**
 * Cuts the script of the built browser app into several. A browser reads them side by side, and runs the first while it
 * reads the others: what the app's entry imports first is at work long before the app is there.
 */
const page = readFileSync('dist/web/index.html', 'utf8');
const builtTags = [...page.matchAll(/<script src="([^"]+)" defer><\/script>/g)];
const builtScripts = builtTags.map(([, address]) => readFileSync(`dist/web${address}`, 'utf8').split(/^(?=__[dr]\()/m));
const runtime = builtScripts.map(([head]) => head).join('');
const lines = builtScripts.flatMap(([, ...body]) => body);
const modules = new Map(lines.filter(line => line.startsWith('__d(')).map(readModule));
const runs = lines.filter(line => line.startsWith('__r('));

const runEntry = runs.pop() ?? '';
const [first] = modules.get(getId(runEntry))?.uses ?? [];
const needed = new Set([...runs.map(getId), Number(first)]);
// The set grows while it is read, until all that its modules use is in it.
for (const id of needed) for (const used of modules.get(id)?.uses ?? []) needed.add(used);

const rest = [...modules].filter(([id]) => !needed.has(id)).map(([, { text }]) => text);
const scripts = [
  [runtime, ...[...needed].map(id => modules.get(id)?.text), ...runs, `__r(${first});`].join(''),
  ...cut(rest, PARTS),
];
scripts.push(`${scripts.pop()}${runEntry}`);

const tags = scripts.map(script => {
  const address = `/_expo/static/js/web/${createHash('md5').update(script).digest('hex')}.js`;
  writeFileSync(`dist/web${address}`, script);
  return `<script src="${address}" defer></script>`;
});
writeFileSync('dist/web/index.html', page.replace(builtTags.map(([tag]) => tag).join(''), tags.join('')));
for (const [, address] of builtTags) rmSync(`dist/web${address}`);

/** A definition ends with the module's number and those of the modules that it uses. */
function readModule(text: string) {
  const [, id, uses = '[]'] = /,(\d+),(\[[^[\]]*\]|\{"0":.*\})\);\s*$/.exec(text) ?? [];
  if (!id) throw new Error(`This is no module as the bundler writes them: ${text.slice(0, 200)}`);
  return [Number(id), { text, uses: Object.values(JSON.parse(uses)).filter(Number.isInteger) as number[] }] as const;
}

function getId(run: string) {
  return Number(/\d+/.exec(run)?.[0]);
}

/** Into texts of about the same length. */
function cut(texts: string[], count: number) {
  const length = texts.join('').length / count;
  const parts = [''];
  for (const text of texts) {
    if ((parts.at(-1) ?? '').length >= length) parts.push('');
    parts.push(parts.pop() + text);
  }
  return parts;
}
