import { useEffect, useState } from 'react';
import { DevLogger, ErrorUtility } from '@/core';

export interface PollingOptions<Value> {
  fetchValue: () => Promise<Value>;
  /** In milliseconds, like the time-out. */
  interval: number;
  /** Whether an answer is good enough to end with. After a failed fetch there is none. */
  stopCondition: (value: Value | undefined) => boolean;
  timeout?: number;
  initialValue?: Value;
  /** Asks at once, not only after the first interval. */
  noInitialDelay?: boolean;
}

/**
 * Asks the same question again and again until an answer is good enough, the time is over or the component goes. Gives
 * whether such an answer came, the latest one, and how to go on with other options: those given are read once.
 */
export function usePolling<Value>(initialOptions: PollingOptions<Value>) {
  const [options, setOptions] = useState(initialOptions);
  const [value, setValue] = useState(initialOptions.initialValue);
  const [done, setDone] = useState(false);
  const { fetchValue, interval, stopCondition, timeout, initialValue, noInitialDelay } = options;

  useEffect(() => {
    setValue(() => initialValue);
    return poll(
      { fetchValue, interval, stopCondition, timeout, initialValue, noInitialDelay },
      answer => setValue(() => answer),
      () => setDone(true),
    );
  }, [fetchValue, interval, stopCondition, timeout, initialValue, noInitialDelay]);

  return [done, value, setOptions] as const;
}

/** Answers how to end it before its time. */
function poll<Value>(
  { fetchValue, interval, stopCondition, timeout, initialValue, noInitialDelay }: PollingOptions<Value>,
  onAnswer: (value: Value) => void,
  onDone: () => void,
) {
  if (stopCondition(initialValue)) {
    onDone();
    return;
  }

  let latest = 0;
  let isOver = false;
  const tick = async () => {
    latest += 1;
    const mine = latest;
    const answer = await settle(fetchValue);
    if (isOver) return;

    if (answer && mine === latest) onAnswer(answer.value);
    if (!stopCondition(answer?.value)) return;
    clearInterval(timer);
    onDone();
  };

  const timer = setInterval(tick, interval);
  const end = timeout === undefined ? undefined : setTimeout(() => clearInterval(timer), timeout);
  if (noInitialDelay) tick();

  return () => {
    isOver = true;
    clearInterval(timer);
    clearTimeout(end);
  };
}

async function settle<Value>(fetchValue: () => Promise<Value>) {
  try {
    return { value: await ErrorUtility.watchError(fetchValue) };
  } catch (error) {
    DevLogger.warn(error);
    return undefined;
  }
}
