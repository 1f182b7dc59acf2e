import { useSyncExternalStore } from 'react';
import { ErrorUtility, SECURE_STORE_KEYS, SecureStoreService } from '@/core';
import type { ReceiptPrinter } from '@/sdk/receipt-printer';

const KEY = SECURE_STORE_KEYS.ATTENDANT_MODE_STAR_PRINTER;

export interface CachedPrinter extends ReceiptPrinter {
  /** It may be off, or gone for good. */
  hasFailed?: boolean;
}

/** The printer that has printed last, so that nobody has to look for it again. */
export async function getCachedPrinter(): Promise<CachedPrinter | undefined> {
  const text = await SecureStoreService.getItemAsync(KEY);
  if (!text) return undefined;
  try {
    const { identifier, interfaceType, hasFailed } = JSON.parse(text);
    return { identifier, interfaceType, hasFailed };
  } catch (error) {
    ErrorUtility.captureError(error);
    return undefined;
  }
}

const store = (printer: CachedPrinter) => SecureStoreService.setItemAsync(KEY, JSON.stringify(printer));

export const cachePrinter = ({ identifier, interfaceType }: ReceiptPrinter) => store({ identifier, interfaceType });

/** Next time the others are looked for too. Forgotten, it would give way to the neighbour's without a question. */
export async function doubtCachedPrinter() {
  const printer = await getCachedPrinter();
  if (printer) await store({ ...printer, hasFailed: true });
}

export async function clearCachedPrinter() {
  await SecureStoreService.deleteItemAsync(KEY);
  timesCleared += 1;
  for (const tell of listeners) tell();
}

/** For screens that have found their printer already: they look again. */
export const useTimesPrinterCleared = () => useSyncExternalStore(subscribe, () => timesCleared);

let timesCleared = 0;
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}
