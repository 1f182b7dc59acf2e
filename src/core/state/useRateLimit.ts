import { useState } from 'react';

/** `canExecute` allows a call only when the last allowed one was at least `waitTimeMinimum` milliseconds ago. */
export function useRateLimit({ waitTimeMinimum }: { waitTimeMinimum: number }) {
  const [limit] = useState(() => createRateLimit(waitTimeMinimum));
  return limit;
}

function createRateLimit(waitTimeMinimum: number) {
  let last = Number.NEGATIVE_INFINITY;
  return {
    canExecute() {
      const now = Date.now();
      if (now - last < waitTimeMinimum) return false;
      last = now;
      return true;
    },
  };
}
