import { type HubConnection, HubConnectionBuilder, HubConnectionState, LogLevel } from '@microsoft/signalr';

export type LiveConnection = ReturnType<typeof createLiveConnection>;

interface LiveConnectionSetup {
  /** Asked each time the connection needs a token. */
  getToken: () => Promise<string>;
  /** How many milliseconds to wait before the next attempt, after so many. The attempts never end. */
  getRetryDelay: (attempts: number) => number;
}

/** A connection over which the server calls methods of this app. It comes back by itself when it was cut. */
export function createLiveConnection(url: string, { getToken, getRetryDelay }: LiveConnectionSetup) {
  const connection = new HubConnectionBuilder()
    .withUrl(url, { withCredentials: true, accessTokenFactory: getToken })
    .withAutomaticReconnect({
      nextRetryDelayInMilliseconds: ({ previousRetryCount }) => getRetryDelay(previousRetryCount),
    })
    // Who uses the connection hears of a failed start, and sees when it is cut.
    .configureLogging(LogLevel.None)
    .build();

  const listeners = new Set<() => void>();
  const tellListeners = () => {
    for (const listener of [...listeners]) listener();
  };
  connection.onreconnecting(tellListeners);
  connection.onreconnected(tellListeners);

  // A server that restarts, for one, ends it for good. It counts as cut all the same.
  const startAnew = (attempts: number) =>
    setTimeout(() => connection.start().then(tellListeners, () => startAnew(attempts + 1)), getRetryDelay(attempts));
  connection.onclose(() => {
    tellListeners();
    startAnew(1);
  });

  return {
    start: () => connection.start(),

    /** By which the server knows the connection; none while it is cut. */
    getId: () => getId(connection),

    /** Calls the listener when the connection was cut or is back. Answers how to stop that. */
    onChange(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },

    /** Calls the handler with what the server sends to the method. Answers how to stop that. */
    onCall(method: string, handler: (payload: unknown) => void) {
      const handle = (payload: unknown) => handler(payload);
      connection.on(method, handle);
      return () => connection.off(method, handle);
    },
  };
}

function getId({ state, connectionId }: HubConnection) {
  return (state === HubConnectionState.Connected && connectionId) || undefined;
}
