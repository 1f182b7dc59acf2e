import { useBrandingContext } from '@/core';
import { getCodeRoute } from '@/customer/wash-wizard/getCodeRoute';
import { restartWashWizard } from '@/customer/wash-wizard/openWashWizard';
import { useUserActivity } from '@/features/activity/useUserActivity';
import { unclaimedPurchases } from '@/features/checkout/unclaimed/UnclaimedPurchase';
import { useCodeSite } from '@/features/wash-codes/useCodeSite';
import { getIsPaid, toShownCode } from './unusedCode';

/** The code that the customer has left before it was used. It comes by itself, or `show` waits until they ask for it. */
export function useUnusedCode() {
  const { info } = useBrandingContext();
  const { incompleteActivity, isCodeLeft, isCodeInDoubt, isCodePutAside, keptCodeId, loading } = useUserActivity();
  const { site, isHere } = useCodeSite(incompleteActivity?.mobileUserActivity?.dunbrisk_location__r__external_id__c);
  if (!incompleteActivity || isCodeInDoubt) return { isKnown: !loading };

  const params = toShownCode(incompleteActivity);
  const screen = getCodeRoute(params.code, site);
  const mayBeUsed = isCodeLeft && loading;
  const isKept = !isHere && keptCodeId === params.code.external_id__c;
  const show = () => {
    const { stripe_invoice_id } = incompleteActivity;
    // Whoever has the code needs not ask for it once more, when it is used.
    if (stripe_invoice_id) unclaimedPurchases.forget(stripe_invoice_id);
    restartWashWizard({ screen, params });
  };
  return {
    isKnown: !mayBeUsed,
    isHere,
    isPaid: getIsPaid(incompleteActivity),
    comesByItself: !!info?.show_wash_code_until_wash_complete && !mayBeUsed && !isCodePutAside && !isKept,
    // Gates and vacuums have nothing for those who aren't there.
    show: isHere || screen === 'GeneratedCode' ? show : undefined,
  };
}
