import { useBrandingContext } from '@/core';
import { getCodeRoute } from '@/customer/wash-wizard/getCodeRoute';
import { restartWashWizard } from '@/customer/wash-wizard/openWashWizard';
import { useUserActivity } from '@/features/activity/useUserActivity';
import { unclaimedPurchases } from '@/features/checkout/unclaimed/UnclaimedPurchase';
import { useCodeSite } from '@/features/wash-codes/useCodeSite';
import { getIsPaid, toShownCode } from './unusedCode';

/** The code that the customer has left before it was used, where the tenant wants that they see it again. */
export function useUnusedCode() {
  const { info } = useBrandingContext();
  const { incompleteActivity, isCodeLeft, isCodePutAside, keptCodeId, loading } = useUserActivity();
  const { site, isHere } = useCodeSite(incompleteActivity?.mobileUserActivity?.dunbrisk_location__r__external_id__c);
  const mayBeUsed = isCodeLeft && loading;
  if (!info?.show_wash_code_until_wash_complete || !incompleteActivity || mayBeUsed) return { isKnown: !loading };

  const params = toShownCode(incompleteActivity);
  const screen = getCodeRoute(params.code, site);
  // Gates and vacuums have nothing for those who aren't there.
  const isWanted =
    !isCodePutAside && (isHere || (screen === 'GeneratedCode' && keptCodeId !== params.code.external_id__c));
  const show = () => {
    const { stripe_invoice_id } = incompleteActivity;
    // Whoever has the code needs not ask for it once more, when it is used.
    if (stripe_invoice_id) unclaimedPurchases.forget(stripe_invoice_id);
    restartWashWizard({ screen, params });
  };
  return {
    isKnown: true,
    isHere,
    isPaid: getIsPaid(incompleteActivity),
    show: isWanted ? show : undefined,
  };
}
