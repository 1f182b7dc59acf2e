import { type Context, Hono } from 'hono';
import { cors } from 'hono/cors';

/** Where an app connects, and with what: the answer to its negotiation with the platform. */
export const HUB_ACCESS = { url: 'sandbox://sandbox/hub', accessToken: 'sandbox-hub' };

/** A group has those apps that are at one site. */
export const nameGroup = (group: string, locationId: string) => `${group} at ${locationId}`;

/**
 * Sends apps their live updates. It speaks SignalR's own protocol as JSON, over requests that wait for news: the one
 * transport that needs no socket, so that tests can use it in memory.
 */
export function createHub() {
  const connections = new Map<string, Connection>();
  let isCut = false;

  const connectionOf = ({ req }: Context) => [...connections.values()].find(({ token }) => token === req.query('id'));

  const routes = new Hono();
  // Apps send credentials, and browsers then want the origin by its name.
  routes.use(cors({ origin: origin => origin, credentials: true }));
  routes.use(async (context, next) => {
    if (isCut) return context.body(null, 503);
    if (context.req.header('Authorization') !== `Bearer ${HUB_ACCESS.accessToken}`) return context.body(null, 401);
    await next();
  });

  routes.post('/negotiate', context => {
    const connection = createConnection();
    connections.set(connection.id, connection);
    return context.json({
      negotiateVersion: 1,
      connectionId: connection.id,
      connectionToken: connection.token,
      availableTransports: [{ transport: 'LongPolling', transferFormats: ['Text'] }],
    });
  });

  routes.get('/', async context => {
    const news = await connectionOf(context)?.receive(context.req.raw.signal);
    return news === undefined ? context.body(null, 204) : context.text(news);
  });

  routes.post('/', async context => {
    const records = (await context.req.text()).split(RECORD_END).filter(Boolean);
    if (records.some(record => 'protocol' in JSON.parse(record))) connectionOf(context)?.send({});
    return context.body(null);
  });

  routes.delete('/', context => {
    const connection = connectionOf(context);
    connection?.end();
    if (connection) connections.delete(connection.id);
    return context.body(null, 202);
  });

  return {
    routes,

    join: (connectionId: string, group: string) => connections.get(connectionId)?.groups.add(group),
    leave: (connectionId: string, group: string) => connections.get(connectionId)?.groups.delete(group),

    /** Calls a method of every app in the group. */
    tell(group: string, target: string, payload: unknown) {
      for (const { groups, send } of connections.values()) {
        if (groups.has(group)) send({ type: INVOCATION, target, arguments: [payload] });
      }
    },

    /** Asks all apps to hang up for good, as a server does that restarts. */
    dismiss() {
      for (const { send } of connections.values()) send({ type: CLOSE });
    },

    /** Ends all connections, and lets nobody in until the function given back is called. */
    cut() {
      isCut = true;
      for (const { end } of connections.values()) end();
      connections.clear();
      return () => {
        isCut = false;
      };
    },
  };
}

type Connection = ReturnType<typeof createConnection>;

function createConnection() {
  const id = crypto.randomUUID();
  let unread = '';
  let hasBegun = false;
  let answer: ((news?: string) => void) | undefined;

  const end = (news?: string) => {
    answer?.(news);
    answer = undefined;
  };
  const deliver = () => {
    if (!answer || !unread) return;
    end(unread);
    unread = '';
  };

  return {
    id,
    /** By which its own requests name it; nobody else knows it. */
    token: `token-of-${id}`,
    groups: new Set<string>(),

    send(message: object) {
      unread += JSON.stringify(message) + RECORD_END;
      deliver();
    },

    /** The next news, or nothing when the connection has ended. The first request only opens it. */
    async receive(signal: AbortSignal): Promise<string | undefined> {
      end();
      if (!hasBegun) {
        hasBegun = true;
        return '';
      }
      if (signal.aborted) return undefined;
      return new Promise(resolve => {
        answer = resolve;
        signal.addEventListener('abort', () => answer === resolve && end());
        deliver();
      });
    },

    end: () => end(),
  };
}

const RECORD_END = '\x1e';
const INVOCATION = 1;
const CLOSE = 7;
