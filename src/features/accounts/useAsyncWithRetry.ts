import { useState } from 'react';
import { useAsync, wait } from '@/core';

/** Does the work when the component comes and after each change of a dependency, and again a while after a failure. */
export function useAsyncWithRetry(work: () => Promise<void>, dependencies: readonly unknown[]) {
  const [failures, setFailures] = useState(0);

  useAsync(
    async isDestroyed => {
      try {
        await work();
      } catch {
        // Reported by the request.
        await wait(PAUSE_MS);
        if (!isDestroyed()) setFailures(count => count + 1);
      }
    },
    [...dependencies, failures],
  );
}

const PAUSE_MS = 5000;
