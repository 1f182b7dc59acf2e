import { useModal } from '@/core';
import { EWashWizardRouteNames } from '@/customer/routes/EWashWizardRouteNames';
import { useUserActivity } from '@/features/activity/useUserActivity';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { CheckoutNavigator } from '@/features/wash-checkout/CheckoutNavigator';
import type { CodeScreenParams } from '@/features/wash-checkout/CodeScreenParams';
import { showAfterwards } from '@/features/wash-checkout/showAfterwards';
import { toUnusedCode } from './codes/unusedCode';
import { getCodeRoute } from './getCodeRoute';
import { openWashWizard, pushWashWizard, restartWashWizard } from './openWashWizard';

const { GeneratedCode, PayPerWash, RwThankYouForPurchase } = EWashWizardRouteNames;

/** Where the answers to a checkout lead the customer. */
export function useRetailWashCheckoutNavWashWizard(): CheckoutNavigator {
  const { wizardLocation } = useGetWashContext();
  const { currentLocation, locations } = useLocationContext();
  const { holdIncompleteActivity } = useUserActivity();
  const { showError } = useModal();

  return {
    codeNav(params) {
      const { code, siteId } = params;
      const site = locations.find(({ external_id__c }) => external_id__c === siteId) ?? wizardLocation;
      if (code) holdIncompleteActivity(toUnusedCode({ ...params, code }));
      // Nobody goes back from a wash that they have, to choose it again and pay for it.
      restartWashWizard({ screen: getCodeRoute(code, site ?? currentLocation), params });
    },
    noCodesNav: isPaid => pushWashWizard({ screen: GeneratedCode, params: { ...NO_CODE, isPaid } }),
    paymentRequiredNav: params => openWashWizard({ screen: PayPerWash, params }),
    remoteWashSuccessNav: params => restartWashWizard({ screen: RwThankYouForPurchase, params }),
    failedFleetPaymentNav: message => showAfterwards(() => showError(message)),
  };
}

const NO_CODE: CodeScreenParams = { code: false, addOns: [], tipAmount: 0, isMemberWash: false };
