import type { RefObject } from 'react';
import { LazyAsync } from '@/common';
import { ErrorUtility, wait } from '@/core';
import { createLiveConnection, type LiveConnection } from '@/sdk/live-updates';
import { getRetryDelay } from './getRetryDelay';

/** Where the hub is, and what opens it. */
export type Negotiate = () => Promise<{ url: string; accessToken: string }>;

/** What its users know of the hub: nothing while it is being connected, or was cut. */
export type HubState = { connection: LiveConnection; connectionId: string } | { error: unknown } | undefined;

/**
 * Tells of the hub from now on, and makes the connection when there is none yet. Answers how to stop that.
 * One connection serves the whole run of the app, also when its users change.
 */
export function followHub(negotiateForHub: RefObject<Negotiate>, onState: (state: HubState) => void) {
  let isOver = false;
  const steps = [lend(negotiateForHub)];

  const obtain = async (failures = 0) => {
    try {
      const connection = await hub.getValue();
      if (isOver) return;
      const tell = () => {
        const connectionId = connection.getId();
        onState(connectionId ? { connection, connectionId } : undefined);
      };
      steps.push(connection.onChange(tell));
      tell();
    } catch (error) {
      if (isOver) return;
      onState({ error });
      await wait(getRetryDelay(failures));
      if (!isOver) obtain(failures + 1);
    }
  };
  obtain();

  return () => {
    isOver = true;
    for (const undo of steps) undo();
  };
}

const hub = new LazyAsync(async () => {
  const { url } = await negotiate();
  const getToken = async () => (await negotiate()).accessToken;
  const connection = createLiveConnection(url, { getToken, getRetryDelay });
  await ErrorUtility.watchError(connection.start);
  return connection;
});

/**
 * The hub's users lend it their API client, so that its token is asked for by whoever is signed in at that moment.
 * While there is no user, a cut connection waits for the next one.
 */
const lenders = new Set<RefObject<Negotiate>>();
const waiting = new Set<() => void>();

function lend(client: RefObject<Negotiate>) {
  lenders.add(client);
  for (const goOn of waiting) goOn();
  waiting.clear();
  return () => {
    lenders.delete(client);
  };
}

async function negotiate() {
  const lender = await findHubUser();
  return lender.current();
}

/** Whoever uses the hub; while nobody does, the next one. */
export async function findHubUser(): Promise<RefObject<Negotiate>> {
  const [lender] = lenders;
  if (lender) return lender;
  await new Promise<void>(resolve => {
    waiting.add(resolve);
  });
  return findHubUser();
}
