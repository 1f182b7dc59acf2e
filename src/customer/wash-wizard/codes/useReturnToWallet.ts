import { useUserActivity } from '@/features/activity/useUserActivity';
import type { CodeScreenParams } from '@/features/wash-checkout/CodeScreenParams';
import { useCodeSite } from '@/features/wash-codes/useCodeSite';

/**
 * Sites with the platform's own point of sale know which washes were taken. A wash from the customer's wallet goes back
 * there when its code is left: the server keeps it if the code was used.
 */
export function useReturnToWallet({
  siteId,
  storedWashId,
  remoteWashId,
}: Pick<CodeScreenParams, 'siteId' | 'storedWashId' | 'remoteWashId'>) {
  const { isZUDIntegration } = useCodeSite(siteId);
  const { returnStoredWashToWallet, returnRemoteWashToWallet } = useUserActivity();

  const getReturn = () => {
    if (!isZUDIntegration) return undefined;
    if (storedWashId) return () => returnStoredWashToWallet(storedWashId);
    if (remoteWashId) return () => returnRemoteWashToWallet(remoteWashId);
  };
  /** `returnToWallet` is missing for all other washes. */
  return { isZUDIntegration, returnToWallet: getReturn() };
}
