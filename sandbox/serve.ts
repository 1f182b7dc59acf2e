import { parseArgs } from 'node:util';
import { createSandbox } from './createSandbox';
import { SAMPLE_CODE, SAMPLE_PASSWORD } from './data/people';
import { createSamplePopups } from './data/popups';
import { startTraffic } from './lane/startTraffic';
import { listen } from './listen';

const USAGE = 'npm run sandbox -- [--port N] [--delay MS] [--fail PATH=STATUS]... [--popups] [--traffic]';

run().catch(error => {
  console.error(`${error instanceof Error ? error.message : error}\n\n${USAGE}`);
  process.exitCode = 1;
});

async function run() {
  const { values } = parseArgs({
    options: {
      port: { type: 'string', default: '4000' },
      delay: { type: 'string', default: '0' },
      fail: { type: 'string', multiple: true, default: [] },
      popups: { type: 'boolean', default: false },
      traffic: { type: 'boolean', default: false },
    },
  });

  const sandbox = createSandbox();
  sandbox.data.driveInMs = 5000;
  sandbox.delay(toNumber('--delay', values.delay));
  for (const failure of values.fail) {
    const [path = '', status] = failure.split('=');
    sandbox.failAlways(path, toNumber('--fail', status));
  }

  if (values.popups) sandbox.data.popups.push(...createSamplePopups());
  if (values.traffic) startTraffic(sandbox.data, sandbox.lane);

  const { address } = await listen(sandbox, toNumber('--port', values.port));
  const people = sandbox.data.people.map(
    ({ email, name, groups, pin }) =>
      `  ${email.padEnd(26)}${name}${groups.length ? `, ${groups.join(', ')}` : ''}${pin ? `, PIN ${pin}` : ''}`,
  );
  process.stdout.write(
    `The sandbox listens on ${address}\n\n${people.join('\n')}\n\nPassword ${SAMPLE_PASSWORD}, every code ${SAMPLE_CODE}.\n`,
  );
}

function toNumber(option: string, text = '') {
  if (/^\d+$/.test(text)) return Number(text);
  throw new Error(`${option} wants a number, not "${text}".`);
}
