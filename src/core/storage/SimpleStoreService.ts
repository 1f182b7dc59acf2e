import { Compressor } from '@/common';
import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { simpleStore } from '@/sdk/simple-store';
import { readTwice } from './readTwice';
import { getSimpleStoreKey } from './tenantKeys';

/** Texts and records that may lie open on the device. What can't be read counts as absent, and stays where it is. */
export const SimpleStoreService = {
  async getStringAsync(key: string): Promise<string | undefined> {
    return readText(key).catch(() => undefined);
  },

  /** Without a value the entry is removed. A failure is reported, and the caller learns whether it went well. */
  async setStringAsync(key: string, value: string | null | undefined): Promise<boolean> {
    try {
      if (typeof value === 'string') await simpleStore.setItem(getSimpleStoreKey(key), value);
      else await simpleStore.removeItem(getSimpleStoreKey(key));
      return true;
    } catch (error) {
      ErrorUtility.captureError(error);
      return false;
    }
  },

  async getObjectAsync(key: string): Promise<unknown> {
    return SimpleStoreService.readObject(key).catch(() => undefined);
  },

  /** For what must not be taken for absent: fails where the storage does. A text that can't be understood is removed. */
  async readObject(key: string): Promise<unknown> {
    const text = await readText(key);
    if (text === undefined) return undefined;
    try {
      const value: unknown = JSON.parse(text);
      return Compressor.compressed(value) ? Compressor.uncompress(value) : value;
    } catch (error) {
      ErrorUtility.captureError(error);
      await SimpleStoreService.setStringAsync(key, undefined);
      return undefined;
    }
  },

  /** As `setStringAsync`. */
  async setObjectAsync(key: string, value: unknown, { compress = false } = {}): Promise<boolean> {
    let text: string | undefined;
    try {
      if (value !== undefined && value !== null) text = JSON.stringify(compress ? Compressor.compress(value) : value);
    } catch (error) {
      ErrorUtility.captureError(error);
      return false;
    }
    return SimpleStoreService.setStringAsync(key, text);
  },
};

async function readText(key: string) {
  const text = await ErrorUtility.watchError(readTwice(() => simpleStore.getItem(getSimpleStoreKey(key))));
  return text ?? undefined;
}
