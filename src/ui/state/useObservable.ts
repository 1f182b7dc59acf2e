import { useEffect, useState } from 'react';

/** A stream of values. One that holds a current value delivers it on subscribing. */
interface Observable<Value> {
  subscribe(next: (value: Value) => void): { unsubscribe(): void };
}

/** The latest value of the stream that the first render gives. */
export function useObservable<Value>(observable: Observable<Value>): Value | undefined {
  const [followed] = useState(observable);
  const [value, setValue] = useState(() => getCurrentValue(followed));

  useEffect(() => {
    const subscription = followed.subscribe(next => setValue(() => next));
    return () => subscription.unsubscribe();
  }, [followed]);

  return value;
}

function getCurrentValue<Value>(observable: Observable<Value>) {
  let current: Value | undefined;
  observable
    .subscribe(value => {
      current = value;
    })
    .unsubscribe();
  return current;
}
