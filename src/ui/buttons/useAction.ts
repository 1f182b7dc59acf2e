import { useErrorHandler } from '@/core';
import { useOneAtATime } from './useOneAtATime';

/**
 * What a press does: one at a time, busy until it ends. A failure is reported, and shown in the given words or else in
 * the error's own. This takes the place of `try … catch … finally` in a component, which the React compiler can't read.
 *
 * ```tsx
 * const save = useAction(async () => {
 *   await post('change-nickname', { nickname });
 *   goBack();
 * }, 'We could not save the name. Please try again.');
 *
 * <ZudButtonWide label="Save" loading={save.isBusy} onPress={() => save.run()} />
 * ```
 *
 * What must not be done twice goes through `sendOnce` besides: the answer alone may be lost.
 */
export function useAction<Values extends unknown[]>(action: (...values: Values) => unknown, failureMessage?: string) {
  const { isBusy, run: runAlone } = useOneAtATime();
  const handleError = useErrorHandler();

  return {
    isBusy,
    run: (...values: Values) =>
      runAlone(() => action(...values)).catch((error: unknown) => handleError(error, failureMessage)),
  };
}
