import { useRef, useState } from 'react';
import { ErrorUtility, useOnChange } from '@/core';

/**
 * Hands readings to their handler one at a time. A camera goes on reporting the code that it sees, so what comes until
 * the screen shows the outcome of a reading is refused.
 */
export function useOneReading(onDataScanned: (code: string) => unknown) {
  const [isBusy, setIsBusy] = useState(false);
  const [handled, setHandled] = useState(0);
  const isTaken = useRef(false);

  // What the handler changed is on screen along with the count.
  useOnChange(() => {
    isTaken.current = false;
  }, [handled]);

  const read = async (text: string) => {
    if (!text || isTaken.current) return;
    isTaken.current = true;
    setIsBusy(true);
    try {
      await onDataScanned(normalizeCode(text));
    } catch (error) {
      ErrorUtility.captureError(error);
    }
    setIsBusy(false);
    setHandled(count => count + 1);
  };

  return { isBusy, read };
}

const normalizeCode = (text: string) => text.replace(/^\?/, '').trim();
