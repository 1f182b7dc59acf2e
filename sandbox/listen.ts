import { existsSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { type HttpBindings, type ServerType, serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { type Context, Hono } from 'hono';
import type { Sandbox } from './createSandbox';

/**
 * Opens a sandbox to other processes, and with it the browser app where that was built. Port 0 takes any free one.
 * Answers the address, and how to close it again.
 */
export async function listen(sandbox: Sandbox, port = 0, browserApp = './dist/web') {
  const passOn = async ({ req, env }: Context<{ Bindings: HttpBindings }>) => {
    try {
      return await sandbox.fetch(req.raw);
    } catch {
      breakOff(env.outgoing);
      return RESPONSE_ALREADY_SENT;
    }
  };

  const app = new Hono<{ Bindings: HttpBindings }>();
  app.all('/:part{api|cognito|images|animations|games|sandbox}/*', passOn);
  if (existsSync(browserApp)) {
    app.get('*', serveStatic({ root: browserApp, precompressed: true }));
    // What is no file is a screen of the app, which finds its own way.
    app.get('*', serveStatic({ path: `${browserApp}/index.html` }));
  }
  app.notFound(passOn);

  const server = await new Promise<ServerType>((resolve, reject) => {
    const started = serve({ fetch: app.fetch, port }, () => resolve(started));
    started.on('error', reject);
  });
  const address = `http://localhost:${(server.address() as AddressInfo).port}`;
  const close = () => {
    sandbox.hub.cut();
    return new Promise(resolve => server.close(resolve));
  };
  return { address, close };
}

/** The connection breaks within the answer. Were it to break before, browsers would send the request once more by themselves. */
function breakOff(answer: HttpBindings['outgoing']) {
  answer.writeHead(200, { 'Content-Length': 1 });
  answer.flushHeaders();
  answer.socket?.destroySoon();
}
