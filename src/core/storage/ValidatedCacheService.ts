import { SimpleStoreService } from './SimpleStoreService';

type Versioned<Value> = {
  /** Only the server compares it. */
  version: unknown;
  value: Value;
};

type Validation = { validate: true; version?: unknown };

type ValidatedAnswer<Value> = {
  validated?: boolean;
  /** Absent when the stored copy is current. */
  versioned?: Versioned<Value>;
};

type ValidatedCacheOptions<Value> = {
  key: string;
  /** Asks the server, which sends the data only when its version is another. */
  getValue: (validation: Validation) => Promise<ValidatedAnswer<Value> | undefined>;
  compress?: boolean;
};

/** Keeps a copy of server data that need not be sent again as long as it is unchanged. */
export const ValidatedCacheService = {
  async getOrValidate<Value>({ key, getValue, compress }: ValidatedCacheOptions<Value>): Promise<Value> {
    const stored = (await SimpleStoreService.getObjectAsync(key)) as Versioned<Value> | undefined;
    const answer = await getValue({ validate: true, version: stored?.version });
    if (answer?.validated !== true) throw new Error('Cache validated flag is missing or not set to true.');

    if (answer.versioned) {
      await SimpleStoreService.setObjectAsync(key, answer.versioned, { compress });
      return answer.versioned.value;
    }
    if (!stored) throw new Error('Cache version was validated but value is missing.');
    return stored.value;
  },
};
