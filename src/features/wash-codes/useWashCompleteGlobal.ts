import { useUserActivity } from '@/features/activity/useUserActivity';

interface WashCompletion<Leave> {
  /** What the app does when a wash is done. */
  handleOnWashComplete: () => unknown;
  /** Leaves the wash without more ado. */
  handleNavOnClose: Leave;
  loading: boolean;
}

/** How a code ends. Each app says what comes then. */
export function useWashCompleteGlobal<Leave extends () => unknown>({
  handleOnWashComplete,
  handleNavOnClose,
  loading,
}: WashCompletion<Leave>) {
  const { markActivityAsCompleted, markActivityAsVoided, forceVOvevComplete, leaveCode } = useUserActivity();

  const onWashCompleted = async (codeExternalId: string, skipMarkActivityAsComplete = false) => {
    // Nobody waits for it, and the request reports its failure.
    if (skipMarkActivityAsComplete) leaveCode();
    else markActivityAsCompleted(codeExternalId).catch(() => {});
    await handleOnWashComplete();
  };

  return {
    loading,
    handleNavOnClose,
    onWashCompleted,
    onMarkActivityAsVoided: markActivityAsVoided,
    /** For a gate that has opened without telling the app. */
    onForceVOvevComplete: async (codeExternalId: string) => {
      // The customer is leaving either way.
      const forced = forceVOvevComplete(codeExternalId).catch(() => {});
      await Promise.all([forced, handleOnWashComplete()]);
    },
  };
}
