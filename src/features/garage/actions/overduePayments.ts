import { useSyncExternalStore } from 'react';
import { delayRestart } from '@/core';

/** The memberships whose overdue invoice is being paid at this moment, whichever screen has asked for it. */
const running = new Set<string>();
const listeners = new Set<() => void>();

/** Pays for one membership at a time. Whoever asks meanwhile gets nothing. */
export async function payOnce<Answer>(subscriptionId: string, pay: () => Promise<Answer>): Promise<Answer | undefined> {
  if (running.has(subscriptionId)) return undefined;
  running.add(subscriptionId);
  tellListeners();
  try {
    return await delayRestart(pay());
  } finally {
    running.delete(subscriptionId);
    tellListeners();
  }
}

export function useIsPayingInvoice(subscriptionId: string | undefined) {
  return useSyncExternalStore(subscribe, () => subscriptionId !== undefined && running.has(subscriptionId));
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function tellListeners() {
  for (const tell of listeners) tell();
}
