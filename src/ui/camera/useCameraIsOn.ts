import { useEffect, useRef, useState } from 'react';

/** Turns the camera on a moment after it is wanted, and off at once. A camera that could not start is tried again. */
export function useCameraIsOn(isWanted: boolean) {
  const [isStarted, setIsStarted] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const startAfter = (milliseconds: number) => {
    setIsStarted(false);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsStarted(true), milliseconds);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: `startAfter` holds nothing that changes
  useEffect(() => {
    if (!isWanted) return;
    startAfter(START_DELAY_MS);
    return () => {
      clearTimeout(timer.current);
      setIsStarted(false);
    };
  }, [isWanted]);

  return { isOn: isWanted && isStarted, retry: () => startAfter(RETRY_DELAY_MS) };
}

// While a screen slides in, the phone has no time to start its camera.
const START_DELAY_MS = 200;
const RETRY_DELAY_MS = 1000;
