import { type SetStateAction, useContext, useEffect, useEffectEvent, useState } from 'react';
import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { ApiContext } from '@/core/requests/ApiContext';
import { useLatestRequest } from './useLatestRequest';
import { useMountedRef } from './useMountedRef';
import { useToRef } from './useToRef';

export interface FetchDataOptions {
  /** Off for a loader that waits for its first `retry`. */
  handleInitialDataLoad?: boolean;
  /**
   * Off where the answer is the same for every user and account, such as the list of sites, or where the key names
   * them. Otherwise what was loaded goes when another user or account comes into force, and is asked for again.
   */
  followsAccount?: boolean;
}

export type FetchKey = string | number | null | undefined;

interface LoaderSetup<Key extends FetchKey, Data> extends FetchDataOptions {
  /** What the data belongs to. Nothing is asked while there is none. */
  key: Key;
  fetcher: (key: NonNullable<Key>) => Data | Promise<Data>;
  /** Each change of one loads again. The data stays meanwhile. */
  dependencies?: readonly unknown[];
}

/** The state behind `useFetchData` and its siblings. */
export function useLoader<Key extends FetchKey, Data>({
  key,
  fetcher,
  dependencies,
  handleInitialDataLoad = true,
  followsAccount = true,
}: LoaderSetup<Key, Data>) {
  const { userKey, accountIdHeader } = useContext(ApiContext);
  const asker = followsAccount ? [userKey, accountIdHeader].join() : '';
  const requests = useLatestRequest(key, asker);
  const mounted = useMountedRef();

  const [held, setHeld] = useState<Held<Data>>(() => ({
    ...NOTHING,
    key,
    asker,
    loading: handleInitialDataLoad && hasValue(key),
    followsQuestion: handleInitialDataLoad,
  }));
  let present = held;
  if (held.key !== key || held.asker !== asker) {
    present = moveOn(held, key, asker);
    setHeld(present);
  }

  /** What comes late, for a key, a user or an account of before, changes nothing. */
  const change = (getChanges: (previous: Held<Data>) => Partial<Held<Data>>) =>
    setHeld(previous =>
      previous.key === key && previous.asker === asker ? { ...previous, ...getChanges(previous) } : previous,
    );

  const load = useToRef(async ({ setLoading = true } = {}) => {
    if (!hasValue(key)) return false;
    const isLatest = requests.begin();
    change(({ loading }) => ({
      request: isLatest,
      loading: loading || setLoading,
      error: null,
      followsQuestion: true,
    }));

    const outcome = await settle(() => fetcher(key));
    if (!isLatest() || !mounted.current) return false;
    change(({ request }) => (request === isLatest ? { ...outcome, loading: false } : {}));
    return true;
  });

  /** Tells whether no later load took the place of this one. */
  const retry = (options?: { setLoading?: boolean }) => load.current(options);

  const setData = (action: SetStateAction<Data | null>) =>
    change(previous => {
      const data = action instanceof Function ? action(previous.data) : action;
      const isUpdate = action instanceof Function && previous.data !== null;
      return {
        data,
        isSetByHand: !isUpdate || previous.isSetByHand,
        // An answer that was asked for before doesn't know of this.
        ...(data !== null && { request: undefined, loading: false }),
      };
    });

  const loadByItself = useEffectEvent(() => {
    if (present.followsQuestion || dependencies) retry();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these makes it another question
  useEffect(() => loadByItself(), [key, asker, ...(dependencies ?? [])]);

  const { data, error, loading } = present;
  return { data, error, loading, isError: error !== null, setData, retry };
}

interface Held<Data> {
  key: FetchKey;
  /** The user and the account that the data was asked for. */
  asker: string;
  data: Data | null;
  isSetByHand: boolean;
  error: unknown;
  loading: boolean;
  /** The load whose answer counts. */
  request?: () => boolean;
  /** Whether another key or asker is reason to load. */
  followsQuestion: boolean;
}

const NOTHING = { data: null, isSetByHand: false, error: null };

/** Nothing is left of the data but what was set by hand, which may be there for the very change of the account. */
function moveOn<Data>(held: Held<Data>, key: FetchKey, asker: string): Held<Data> {
  const stays = held.isSetByHand && held.key === key;
  return {
    ...held,
    ...(stays ? { error: null } : NOTHING),
    key,
    asker,
    request: undefined,
    loading: held.followsQuestion && hasValue(key),
  };
}

async function settle<Data>(fetcher: () => Data | Promise<Data>) {
  try {
    return { data: await ErrorUtility.watchError(fetcher), isSetByHand: false };
  } catch (error) {
    return { error };
  }
}

function hasValue<Key extends FetchKey>(key: Key): key is NonNullable<Key> {
  return key !== null && key !== undefined;
}
