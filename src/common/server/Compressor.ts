import { fromByteArray, toByteArray } from 'base64-js';
import { deflateSync, inflateSync, strFromU8, strToU8 } from 'fflate';
import { COMPRESSED_FIELD } from '@/common/unconfirmed';

/** A JSON value in its packed form: deflated and written in base64 under one marker field. */
export type CompressedValue = { [COMPRESSED_FIELD]: string };

/** The codec of the server's `-compressed` answers and of large stored values. */
export const Compressor = {
  compressed(value: unknown): value is CompressedValue {
    return (
      typeof value === 'object' &&
      value !== null &&
      COMPRESSED_FIELD in value &&
      typeof value[COMPRESSED_FIELD] === 'string'
    );
  },

  compress(value: unknown): CompressedValue {
    const json = JSON.stringify(value ?? null);
    return { [COMPRESSED_FIELD]: fromByteArray(deflateSync(strToU8(json))) };
  },

  uncompress(value: CompressedValue): unknown {
    return JSON.parse(strFromU8(inflateSync(toByteArray(value[COMPRESSED_FIELD]))));
  },
};
