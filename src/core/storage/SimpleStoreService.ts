import { Compressor } from '@/common';
import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { simpleStore } from '@/sdk/simple-store';
import { getSimpleStoreKey } from './tenantKeys';

/** Texts and records that may lie open on the device. No failure goes beyond it: what can't be read counts as absent. */
export const SimpleStoreService = {
  async getStringAsync(key: string): Promise<string | undefined> {
    return readOrRemove(key, text => text);
  },

  /** Without a value the entry is removed. */
  async setStringAsync(key: string, value: string | null | undefined) {
    try {
      if (typeof value === 'string') await simpleStore.setItem(getSimpleStoreKey(key), value);
      else await simpleStore.removeItem(getSimpleStoreKey(key));
    } catch (error) {
      ErrorUtility.captureError(error);
    }
  },

  async getObjectAsync(key: string): Promise<unknown> {
    return readOrRemove(key, text => {
      const value: unknown = JSON.parse(text);
      return Compressor.compressed(value) ? Compressor.uncompress(value) : value;
    });
  },

  /** Without a value the entry is removed. */
  async setObjectAsync(key: string, value: unknown, { compress = false } = {}) {
    let text: string | undefined;
    try {
      if (value !== undefined && value !== null) text = JSON.stringify(compress ? Compressor.compress(value) : value);
    } catch (error) {
      ErrorUtility.captureError(error);
      return;
    }
    await SimpleStoreService.setStringAsync(key, text);
  },
};

async function readOrRemove<Value>(key: string, read: (text: string) => Value) {
  try {
    const text = await simpleStore.getItem(getSimpleStoreKey(key));
    return typeof text === 'string' ? read(text) : undefined;
  } catch (error) {
    ErrorUtility.captureError(error);
    await SimpleStoreService.setStringAsync(key, undefined);
    return undefined;
  }
}
