import { useEffect } from 'react';
import { ErrorUtility } from '@/core/errors/ErrorUtility';

/**
 * Runs the work when the component comes and after each change of a dependency. The work asks `isDestroyed` before it
 * writes state. It isn't cancelled.
 */
export function useAsync(work: (isDestroyed: () => boolean) => unknown, dependencies: readonly unknown[]) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what the work depends on
  useEffect(() => {
    let destroyed = false;
    ErrorUtility.watchError(() => work(() => destroyed)).catch(() => {
      // Reported by `watchError`, and nobody waits for the result.
    });
    return () => {
      destroyed = true;
    };
  }, [...dependencies]);
}
