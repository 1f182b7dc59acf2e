import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { Compressor, EErrorIdInternal } from '@/common';
import { createPaymentProvider } from './billing/createPaymentProvider';
import { createCognito } from './cognito/createCognito';
import { CONNECTION_LOST, createDisturbances } from './createDisturbances';
import { createData } from './data/createData';
import { createGamePages } from './games/createGamePages';
import { drawAnimation } from './images/drawAnimation';
import { drawPicture } from './images/drawPicture';
import { createLane } from './lane/createLane';
import { resources } from './resources';
import { findBodyFaults } from './resources/BodyShape';
import { Call } from './resources/Call';
import { checkCaller } from './resources/checkCaller';
import { Refusal } from './resources/Refusal';

export type Sandbox = ReturnType<typeof createSandbox>;

/** One call that arrived, as its answer left it. */
export type ReceivedRequest = {
  method: string;
  /** Audience and path, such as "public/user/me-compressed". */
  path: string;
  headers: Record<string, string>;
  body: unknown;
  /** Missing while there is no answer yet. */
  status?: number;
};

/**
 * A fresh platform in memory, the same for everyone who asks for one: `data` may be read and changed at will, and
 * `fetch` stands in for the app's own.
 */
export function createSandbox() {
  const data = createData();
  const cognito = createCognito(data.people);
  const disturbances = createDisturbances();
  const requests: ReceivedRequest[] = [];
  const app = new Hono();

  app.use(cors());
  app.all('/cognito', context => cognito.handle(context.req.raw));
  app.get('/images/*', context => {
    const picture = drawPicture(context.req.path);
    return picture ? context.body(picture, 200, { 'Content-Type': 'image/svg+xml' }) : context.notFound();
  });
  app.get('/animations/*', context => context.json(drawAnimation(context.req.path)));
  app.post('/sandbox/error-reports', async context => {
    data.reports.errors.push(await context.req.json());
    return context.body(null, 204);
  });

  app.route('/sandbox/payments', createPaymentProvider(data));
  app.route('/games', createGamePages(data));
  app.route('/sandbox/hub', data.hub.routes);

  app.use('/api/*', async (context, next) => {
    const { method, url } = context.req;
    const headers = context.req.header();
    const path = decodeURI(context.req.path).slice('/api/'.length);
    const body = await context.req.text();
    if (disturbances.takeOverdue(path)) {
      setTimeout(() => app.request(url, { method, headers, body: body || undefined }), OVERDUE_MS);
      return context.body(null, 504);
    }

    const request: ReceivedRequest = { method, path, headers, body: parse(body) };
    requests.push(request);

    const failure = disturbances.takeFailure(request.path);
    if (failure) context.res = context.json(failure, failure.status as 500);
    else await next();

    await disturbances.wait(request.path);
    const loss = disturbances.takeLoss(request.path);
    if (loss) context.res = new Response(null, { status: loss });
    else request.status = context.res.status;
  });

  for (const endpoint of resources.flat()) {
    app.on(endpoint.method, `/api/${endpoint.path}`, async context => {
      const { req } = context;
      const person = cognito.personOfToken(req.header('Authorization') ?? '');
      checkCaller(endpoint.path, req.header('Zud-Tenant'), person);

      const body = parse(await req.text()) ?? {};
      const faults = findBodyFaults(endpoint.body, body);
      if (faults.length) throw new Refusal('BAD_REQUEST', `${faults.join('. ')}.`);

      const call = new Call(data, req.param(), req.query(), req.raw.headers, body as never, person);
      const answer = localize(await endpoint.answer(call), new URL(req.url).origin);
      if (answer === undefined) return context.body(null);
      return context.json(endpoint.path.endsWith('-compressed') ? Compressor.compress(answer) : answer);
    });
  }

  app.notFound(context => {
    const message = `The sandbox knows no ${context.req.method} ${context.req.path}.`;
    console.warn(message);
    return context.json(new Refusal('NOT_FOUND', message, 404), 404);
  });

  app.onError((error, context) => {
    if (!(error instanceof Refusal)) {
      console.error(error);
      return context.json(new Refusal(EErrorIdInternal.Unknown, String(error), 500), 500);
    }
    if (error.id === 'BAD_REQUEST') console.warn(`${context.req.method} ${context.req.path}: ${error.message}`);
    return context.json(error, error.status as 400);
  });

  return {
    data,
    /** The calls so far, the latest last. */
    requests,
    /** All money that was taken, and every attempt that was refused, the latest last. */
    charges: data.charges,
    /** The cars at the sites, and what they do next. */
    lane: createLane(data),
    /** The connection over which apps hear of them. */
    hub: data.hub,
    ...disturbances.controls,

    /** The tokens of someone who has just signed in. */
    signIn(email: string) {
      const person = data.people.find(candidate => candidate.email === email);
      if (!person) throw new Error(`Nobody signs in as "${email}".`);
      return cognito.issueTokens(person);
    },

    async fetch(input: string | URL | Request, init?: RequestInit): Promise<Response> {
      const response = await app.request(input instanceof URL ? input.href : input, init);
      if (response.status === CONNECTION_LOST) throw new TypeError('Network request failed');
      return response;
    },
  };
}

const OVERDUE_MS = 1000;

/** Gives the addresses of the sandbox's own pictures the origin that the caller knows it by. */
function localize(answer: unknown, origin: string): object | undefined {
  const text = JSON.stringify(answer)?.replaceAll('sandbox://', `${origin}/`);
  return text && JSON.parse(text);
}

function parse(text: string): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    throw new Refusal('BAD_REQUEST', `The body is no JSON: ${text}`);
  }
}
