import { ErrorUtility, SECURE_STORE_KEYS, SecureStoreService } from '@/core';
import type { ReceiptPrinter } from '@/sdk/receipt-printer';

const KEY = SECURE_STORE_KEYS.ATTENDANT_MODE_STAR_PRINTER;

/** The printer that has printed last, so that nobody has to look for it again. */
export async function getCachedPrinter(): Promise<ReceiptPrinter | undefined> {
  const text = await SecureStoreService.getItemAsync(KEY);
  if (!text) return undefined;
  try {
    const { identifier, interfaceType } = JSON.parse(text);
    return { identifier, interfaceType };
  } catch (error) {
    ErrorUtility.captureError(error);
    return undefined;
  }
}

export const cachePrinter = ({ identifier, interfaceType }: ReceiptPrinter) =>
  SecureStoreService.setItemAsync(KEY, JSON.stringify({ identifier, interfaceType }));

export const clearCachedPrinter = () => SecureStoreService.deleteItemAsync(KEY);
