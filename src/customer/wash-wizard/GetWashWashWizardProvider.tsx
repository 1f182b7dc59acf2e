import { type PropsWithChildren, use, useState } from 'react';
import { ApiContext, SimpleStoreService, useLatestRequest, useOnChange, useOwnedState } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { GetWashContextProvider } from '@/features/checkout/wash-selection/GetWashContext';
import {
  useDetailWashSelections,
  useInteriorWashSelections,
  useWashSelections,
} from '@/features/checkout/wash-selection/useWashSelections';
import type { WashAmountDue } from '@/features/checkout/wash-selection/WashAmountDue';
import { useLocationContext } from '@/features/locations/LocationContext';
import { getWizardPages } from '@/features/wash-choice/getWizardPages';
import { usePlanWashIds } from '@/features/wash-choice/plan-washes/usePlanWashIds';
import { useAddOnHelpers } from '@/features/wash-choice/useAddOnHelpers';
import { useInvalidAddOnCombinations } from '@/features/wash-choice/useInvalidAddOnCombinations';
import { useWashWalletContext } from '@/features/wash-wallet/WashWalletContext';
import { useWashWizardData } from './useWashWizardData';
import { useWashWizardSession } from './WashWizardSessionContext';

/** The customer's way to a wash: what the site offers, and what they have chosen of it. Each session starts afresh. */
export function GetWashWashWizardProvider({ children }: PropsWithChildren) {
  const { wizardLocation, isRemoteWash, checkoutSessionId, initialized, setInitialized } = useWashWizardSession();
  const { currentLocation } = useLocationContext();
  const { isFleetOrFleetPayPerWash, memberPriceId } = useAccountData();
  const { washWalletBalanceLoading } = useWashWalletContext();

  const wash = useWashSelections();
  const interior = useInteriorWashSelections();
  const detail = useDetailWashSelections();
  const promotion = usePromotionState();
  const [amountDue, setAmountDue] = useState<WashAmountDue | null>();

  // Who was at no site may have come to one since.
  const site = (initialized && wizardLocation) || currentLocation;
  const { washTypesWithAddOns, memberWashStatuses, refreshWizardData, loadingWizardData } = useWashWizardData(
    site?.external_id__c,
  );
  const planWashIds = usePlanWashIds(memberPriceId, washTypesWithAddOns, memberWashStatuses);
  const { invalidCombinationsByWashType, loadingInvalidCombos } = useInvalidAddOnCombinations(
    (isFleetOrFleetPayPerWash && site?.fleet_code_bucket_id) || site?.code_bucket_id__c,
  );

  const refreshes = useLatestRequest(checkoutSessionId);
  const refreshWizard = async () => {
    const isLatest = refreshes.begin();
    wash.resetWashSelections();
    interior.resetInteriorWashSelections();
    detail.resetDetailWashSelections();
    setAmountDue(undefined);
    await refreshWizardData();
    if (isLatest()) setInitialized(true);
  };
  useOnChange(() => {
    if (checkoutSessionId) refreshWizard();
  }, [checkoutSessionId]);

  return (
    <GetWashContextProvider
      value={{
        wizardLocation,
        isRemoteWash,
        washData: washTypesWithAddOns,
        memberWashStatuses,
        planWashIds,
        refreshWashData: refreshWizardData,
        refreshWizard,
        loading: loadingWizardData || loadingInvalidCombos || washWalletBalanceLoading,
        ...wash,
        ...interior,
        ...detail,
        ...useAddOnHelpers(wash.washSelections, planWashIds),
        invalidCombinationsByWashType,
        amountDue,
        setAmountDue,
        ...promotion,
        ...getWizardPages(washTypesWithAddOns),
      }}
    >
      {children}
    </GetWashContextProvider>
  );
}

/** Outlasts a session, but not its customer: a link can bring it before one begins. */
function usePromotionState() {
  const { userKey } = use(ApiContext);
  const [initialPromoCode, setInitialPromoCode] = useStoredPromoCode(userKey);
  const [promoValidForWashTypeIds, setPromoValidForWashTypeIds] = useOwnedState<number[] | null | undefined>(
    userKey,
    undefined,
  );
  const [skipToCheckout, setSkipToCheckout] = useOwnedState(userKey, false);
  const [isPromotionalFormCode, setIsPromotionalFormCode] = useOwnedState(userKey, false);
  return {
    initialPromoCode,
    setInitialPromoCode,
    promoValidForWashTypeIds,
    setPromoValidForWashTypeIds,
    skipToCheckout,
    setSkipToCheckout,
    isPromotionalFormCode,
    setIsPromotionalFormCode,
  };
}

/** Outlasts the app as well: many redeem a deal at home, and some deals can be redeemed only once. */
function useStoredPromoCode(userKey: string | undefined) {
  const [code, setCode] = useOwnedState<string | null | undefined>(userKey, undefined);
  const storageKey = `${userKey}-linked-promo-code`;
  useOnChange(async () => {
    const stored = await SimpleStoreService.getStringAsync(storageKey);
    // A link may have brought another one meanwhile.
    setCode(current => current ?? stored);
  }, [storageKey]);

  const setAndStore = (next: typeof code) => {
    setCode(next);
    SimpleStoreService.setStringAsync(storageKey, next);
  };
  return [code, setAndStore] as const;
}
