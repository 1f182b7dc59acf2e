import { useOneAtATime } from '@/ui';

/** Runs one completion at a time. Another press meanwhile completes nothing. */
export function useOneCompletion() {
  const { isBusy, run } = useOneAtATime();

  const complete = async (completion: () => Promise<boolean>) => {
    let isComplete = false;
    await run(async () => {
      isComplete = await completion();
    });
    return isComplete;
  };
  return { loading: isBusy, complete };
}
