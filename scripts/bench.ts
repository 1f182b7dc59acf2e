import { execSync } from 'node:child_process';
import { mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { gzipSync } from 'node:zlib';
import { type Browser, chromium, type Request } from '@playwright/test';
import { createSandbox } from '@sandbox/createSandbox';
import { listen } from '@sandbox/listen';
import { storeSignIn } from '@test/storeSignIn';
import { findChromium } from './findChromium';

const ROUNDS = 9;
const ANSWER_MS = 100;

run();

/** Opens the app for a signed-in member and a blank app by turns, so that the machine's moods strike both. */
async function run() {
  const blankFolder = mkdtempSync(join(tmpdir(), 'blank-app-'));
  try {
    const app = buildApp();
    const blank = buildBlankApp(blankFolder);
    const browser = await chromium.launch({ executablePath: findChromium() });

    const openings: { app: Opening; blank: Opening }[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      openings.push({ app: await open(browser, app), blank: await open(browser, blank) });
    }
    await browser.close();
    report(openings);
  } finally {
    rmSync(blankFolder, { recursive: true });
  }
}

function buildApp() {
  execSync('npm run build:web', { stdio: ['ignore', 'ignore', 'inherit'] });
  return compressScripts(resolve('dist/web'));
}

function buildBlankApp(folder: string) {
  const files = {
    'package.json': '{ "name": "blank", "main": "index.js" }',
    'app.json': '{ "expo": { "name": "Blank", "slug": "blank", "platforms": ["web"] } }',
    'index.js': `
      import { registerRootComponent } from 'expo';
      import { Text } from 'react-native';
      registerRootComponent(() => <Text role="tab">Blank</Text>);`,
  };
  for (const [name, text] of Object.entries(files)) writeFileSync(join(folder, name), text);
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
  execSync('npx expo export --platform web', {
    cwd: folder,
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, EXPO_OFFLINE: '1' },
  });
  return compressScripts(join(folder, 'dist'));
}

/** As web hosts do. */
function compressScripts(builtApp: string) {
  const scripts = join(builtApp, '_expo/static/js/web');
  for (const name of readdirSync(scripts).filter(name => name.endsWith('.js'))) {
    writeFileSync(join(scripts, `${name}.gz`), gzipSync(readFileSync(join(scripts, name))));
  }
  return builtApp;
}

type Opening = Awaited<ReturnType<typeof open>>;

async function open(browser: Browser, builtApp: string) {
  const sandbox = createSandbox();
  sandbox.delay(ANSWER_MS);
  const { address, close } = await listen(sandbox, 0, builtApp);
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    storageState: storeSignIn(sandbox, 'member@dunbrisk.test', address),
  });
  const page = await context.newPage();
  const requests: Request[] = [];
  page.on('requestfinished', request => requests.push(request));

  await page.goto(address);
  const tab = await page.waitForFunction(findUsableTab);
  const milliseconds = await tab.jsonValue();
  const calls = requests.filter(request => request.url().startsWith(`${address}/api/`));
  const scripts = requests.filter(request => request.resourceType() === 'script');
  const sent = await Promise.all(scripts.map(async script => (await script.sizes()).responseBodySize));
  const unpacked = await Promise.all(
    scripts.map(async script => (await (await script.response())?.body())?.length ?? 0),
  );

  await context.close();
  await close();
  return { milliseconds, callsInARow: countInARow(calls), sent: sum(sent), unpacked: sum(unpacked) };
}

/** Runs in the page, with each frame: when a tap on the first tab would reach it, how long that took. */
function findUsableTab() {
  const tab = document.querySelector('[role=tab]');
  if (!tab) return 0;
  const { x, y, width, height } = tab.getBoundingClientRect();
  return tab.contains(document.elementFromPoint(x + width / 2, y + height / 2)) ? performance.now() : 0;
}

/** The longest chain of calls in which each began only after the one before had its answer. */
function countInARow(calls: Request[]) {
  const times = calls.map(call => {
    const { startTime, responseEnd } = call.timing();
    return { start: startTime, end: startTime + responseEnd };
  });
  let count = 0;
  let lastEnd = 0;
  // Taking up the call that ends first leaves the most room for others.
  for (const { start, end } of times.sort((a, b) => a.end - b.end)) {
    if (start < lastEnd) continue;
    count++;
    lastEnd = end;
  }
  return count;
}

function report(openings: { app: Opening; blank: Opening }[]) {
  const rows = [
    ['', 'the app', 'a blank app'],
    ['until the tabs can be used', ...describe('milliseconds', 'ms')],
    ['calls in a row', ...describe('callsInARow')],
    ['JavaScript, as sent', ...describe('sent', 'kB', 1000)],
    ['JavaScript, unpacked', ...describe('unpacked', 'kB', 1000)],
  ];
  const lines = rows.map(
    ([name = '', app = '', blank = '']) => name.padEnd(28) + app.padStart(12) + blank.padStart(14),
  );
  process.stdout.write(
    `Medians of ${ROUNDS} openings; the server answers after ${ANSWER_MS} ms.\n\n${lines.join('\n')}\n`,
  );

  function describe(key: keyof Opening, unit = '', unitSize = 1) {
    return (['app', 'blank'] as const).map(app => {
      const median = openings.map(opening => opening[app][key]).sort((a, b) => a - b)[Math.floor(ROUNDS / 2)] ?? 0;
      return `${Math.round(median / unitSize)} ${unit}`.trim();
    });
  }
}

function sum(numbers: number[]) {
  return numbers.reduce((total, number) => total + number, 0);
}
