import { type SetStateAction, useContext, useState } from 'react';
import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { ApiContext } from '@/core/requests/ApiContext';
import { useLatestRequest } from './useLatestRequest';
import { useMountedRef } from './useMountedRef';
import { useOnChange } from './useOnChange';
import { useToRef } from './useToRef';

export interface FetchDataOptions {
  /** Off for a loader that waits for its first `retry`. */
  handleInitialDataLoad?: boolean;
  /**
   * Off where the answer is the same for every user and account, such as the list of sites, where the key names them,
   * and where loading makes something, such as an invoice. Otherwise what was loaded goes when another user or account
   * comes into force, and is asked for again.
   */
  followsAccount?: boolean;
}

export type FetchKey = string | number | null | undefined;

interface LoaderSetup<Key extends FetchKey, Data> extends FetchDataOptions {
  /** What the data belongs to. Nothing is asked while there is none. */
  key: Key;
  fetcher: (key: NonNullable<Key>) => Data | Promise<Data>;
  /** Each change of one loads anew. The data stays meanwhile. */
  dependencies?: readonly unknown[];
}

/** The state behind `useFetchData` and its siblings. */
export function useLoader<Key extends FetchKey, Data>({
  key,
  fetcher,
  dependencies = NO_DEPENDENCIES,
  handleInitialDataLoad = true,
  followsAccount = true,
}: LoaderSetup<Key, Data>) {
  const { userKey, accountIdHeader } = useContext(ApiContext);
  const asker = followsAccount ? [userKey, accountIdHeader].join() : '';
  const requests = useLatestRequest(key, asker);
  const mounted = useMountedRef();

  const question = { key, asker, dependencies };
  const latestQuestion = useToRef(question);

  const [held, setHeld] = useState<Held<Data>>(() => ({
    ...NOTHING,
    question,
    loading: handleInitialDataLoad && hasValue(key),
    followsQuestion: handleInitialDataLoad,
  }));
  // Not set while drawing: React forgets that beside an update that it has put off. So each change moves on first.
  const present = moveOn(held, question);

  /** What comes late, for a key, a user or an account of before, changes nothing. */
  const change = (getChanges: (previous: Held<Data>) => Partial<Held<Data>>) => {
    const latest = latestQuestion.current;
    if (!isSameOwner(latest, question)) return;
    setHeld(before => {
      const previous = moveOn(before, latest);
      return { ...previous, ...getChanges(previous) };
    });
  };

  const load = useToRef(async ({ setLoading = true }: RetryOptions = {}) => {
    if (!hasValue(key)) return { wrote: false, error: new Error('Without a key there is nothing to load.') };
    const isLatest = requests.begin();
    change(({ loading }) => ({
      request: isLatest,
      loading: loading || setLoading,
      // Where nothing shows that it loads, a failure stays until the answer, as the data does.
      ...(setLoading && { error: null }),
      followsQuestion: true,
    }));

    const outcome = await settle(() => fetcher(key));
    const wrote = isLatest() && mounted.current;
    if (wrote) change(({ request }) => (request === isLatest ? { ...outcome, loading: false } : {}));
    return { ...outcome, wrote };
  });

  /** Tells whether no later load took the place of this one. It never fails. */
  const retry = async (options?: RetryOptions) => (await load.current(options)).wrote;

  /** The same for whoever goes on with the answer itself, or has to know of the failure. */
  const reload = async () => {
    const outcome = await load.current();
    if ('data' in outcome) return outcome.data;
    throw outcome.error;
  };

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

  useOnChange(() => {
    setHeld(previous => moveOn(previous, question));
    if (present.followsQuestion) retry();
  }, [key, asker, ...dependencies]);

  const { data, error, loading } = present;
  return { data, error, loading, isError: error !== null, setData, retry, reload };
}

interface RetryOptions {
  setLoading?: boolean;
}

interface Question {
  key: FetchKey;
  /** The user and the account that the data is asked for. */
  asker: string;
  dependencies: readonly unknown[];
}

interface Held<Data> {
  question: Question;
  data: Data | null;
  isSetByHand: boolean;
  error: unknown;
  loading: boolean;
  /** The load whose answer counts. */
  request?: () => boolean;
  /** Whether another question is reason to load. */
  followsQuestion: boolean;
}

const NOTHING = { data: null, isSetByHand: false, error: null };
const NO_DEPENDENCIES: unknown[] = [];

/**
 * Of another key's or asker's data nothing is left but what was set by hand for the same key: it may be there for the
 * very change of the account.
 */
function moveOn<Data>(held: Held<Data>, question: Question): Held<Data> {
  if (isSameQuestion(held.question, question)) return held;
  const stays = isSameOwner(held.question, question) || (held.isSetByHand && held.question.key === question.key);
  return {
    ...held,
    ...(!stays && NOTHING),
    question,
    error: null,
    request: undefined,
    loading: held.followsQuestion && hasValue(question.key),
  };
}

function isSameQuestion(one: Question, other: Question) {
  return (
    isSameOwner(one, other) && one.dependencies.every((value, index) => Object.is(value, other.dependencies[index]))
  );
}

function isSameOwner(one: Omit<Question, 'dependencies'>, other: Omit<Question, 'dependencies'>) {
  return Object.is(one.key, other.key) && one.asker === other.asker;
}

type Outcome<Data> = { data: Data; isSetByHand: false; error: null } | { error: unknown };

async function settle<Data>(fetcher: () => Data | Promise<Data>): Promise<Outcome<Data>> {
  try {
    return { data: await ErrorUtility.watchError(fetcher), isSetByHand: false, error: null };
  } catch (error) {
    return { error };
  }
}

function hasValue<Key extends FetchKey>(key: Key): key is NonNullable<Key> {
  return key !== null && key !== undefined;
}
