import { fromByteArray, toByteArray } from 'base64-js';
import { deflateSync, inflateSync, strFromU8, strToU8 } from 'fflate';

/** A JSON value in its packed form: deflated and written in base64 under one marker field. */
export type CompressedValue = { zudCompressed: string };

/** The codec of the server's `-compressed` answers and of large stored values. */
export const Compressor = {
  compressed(value: unknown): value is CompressedValue {
    return (
      typeof value === 'object' && value !== null && 'zudCompressed' in value && typeof value.zudCompressed === 'string'
    );
  },

  compress(value: unknown): CompressedValue {
    const json = JSON.stringify(value ?? null);
    return { zudCompressed: fromByteArray(deflateSync(strToU8(json))) };
  },

  uncompress(value: CompressedValue): unknown {
    return JSON.parse(strFromU8(inflateSync(toByteArray(value.zudCompressed))));
  },
};
