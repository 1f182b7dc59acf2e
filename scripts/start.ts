import { type ChildProcess, spawn } from 'node:child_process';

const SANDBOX_PORT = process.env.SANDBOX_PORT ?? '4000';
const APP_PORT = process.env.APP_PORT ?? '8081';

/** The sandbox and the app in the browser, side by side; one ends with the other. */
const children = [
  run('tsx', 'sandbox/serve.ts', '--port', SANDBOX_PORT, ...process.argv.slice(2)),
  run('expo', 'start', '--web', '--port', APP_PORT),
];

console.warn(`The app: http://localhost:${APP_PORT}\n`);

for (const child of children) child.on('exit', stop);
process.on('SIGINT', stop);
process.on('SIGTERM', stop);

function run(command: string, ...args: string[]): ChildProcess {
  return spawn(command, args, {
    stdio: 'inherit',
    env: {
      EXPO_OFFLINE: '1',
      APP_PRODUCTION: 'false',
      API_URL: `http://localhost:${SANDBOX_PORT}/api`,
      ...process.env,
    },
  });
}

function stop() {
  for (const child of children) child.kill();
  process.exit();
}
