import { useRef, useState } from 'react';

/** Runs one action at a time. Those asked for meanwhile are dropped, also within the frame of the first tap. */
export function useOneAtATime() {
  const [isBusy, setIsBusy] = useState(false);
  const running = useRef(false);

  const run = async (action: () => unknown, whenDone?: () => void) => {
    if (running.current) {
      return;
    }
    running.current = true;
    setIsBusy(true);
    await perform(action).finally(() => {
      running.current = false;
      setIsBusy(false);
    });
    whenDone?.();
  };

  return { isBusy, run };
}

async function perform(action: () => unknown) {
  await action();
}
