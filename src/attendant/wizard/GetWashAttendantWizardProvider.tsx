import type { PropsWithChildren } from 'react';
import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useSaleState } from '@/attendant/acting-for/useSaleState';
import { GetWashContextProvider } from '@/features/checkout/wash-selection/GetWashContext';
import { NO_MEMBER_WASH_STATUSES } from '@/features/checkout/wash-selection/MemberWashStatuses';
import {
  useDetailWashSelections,
  useInteriorWashSelections,
  useWashSelections,
} from '@/features/checkout/wash-selection/useWashSelections';
import type { WashAmountDue } from '@/features/checkout/wash-selection/WashAmountDue';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useKeptSite } from '@/features/locations/useKeptSite';
import { getWizardPages } from '@/features/wash-choice/getWizardPages';
import { usePlanWashIds } from '@/features/wash-choice/plan-washes/usePlanWashIds';
import { useAddOnHelpers } from '@/features/wash-choice/useAddOnHelpers';
import { useInvalidAddOnCombinations } from '@/features/wash-choice/useInvalidAddOnCombinations';
import { useWashWalletContext } from '@/features/wash-wallet/WashWalletContext';
import { useWashData } from './useWashData';

/** A wash that staff sell or redeem for the customer at the lane. All that was chosen goes with the sale. */
export function GetWashAttendantWizardProvider({ children }: PropsWithChildren) {
  const { served } = useServed();
  const { isGuest } = useUserContextAttendantApp();
  const { memberPriceId } = useAccountDataNullableAttendantApp();
  const { washWalletBalanceLoading } = useWashWalletContext();
  // The app keeps the site for whoever is served. A guest whom no record stands for is nobody to it.
  const wizardLocation = useKeptSite(useLocationContext(), served.sale);

  const wash = useWashSelections({ owner: served.sale });
  const interior = useInteriorWashSelections({ owner: served.sale });
  const detail = useDetailWashSelections({ owner: served.sale });
  const promotion = usePromotionState();
  const [amountDue, setAmountDue] = useSaleState<WashAmountDue | null | undefined>(undefined, 'account');
  const [requestedInteriorLaneId, setRequestedInteriorLaneId] = useSaleState<string | null | undefined>(undefined);

  const { washData, washDataLoading, refreshWashData } = useWashData(
    wizardLocation?.external_id__c,
    wash.washSelections.cleaningCategory,
  );
  const memberWashStatuses = washData?.washStatuses ?? NO_MEMBER_WASH_STATUSES;
  const planWashIds = usePlanWashIds(memberPriceId, washData?.washTypesWithAddOns, memberWashStatuses);
  const { invalidCombinationsByWashType, loadingInvalidCombos } = useInvalidAddOnCombinations(
    wizardLocation?.code_bucket_id__c,
  );

  return (
    <GetWashContextProvider
      value={{
        wizardLocation,
        isRemoteWash: false,
        washData: washData?.washTypesWithAddOns,
        memberWashStatuses,
        planWashIds,
        refreshWashData,
        async refreshWizard() {
          wash.resetWashSelections();
          interior.resetInteriorWashSelections();
          detail.resetDetailWashSelections();
          setAmountDue(undefined);
          setRequestedInteriorLaneId(undefined);
        },
        loading: washDataLoading || loadingInvalidCombos || washWalletBalanceLoading,
        ...wash,
        ...interior,
        ...detail,
        ...useAddOnHelpers(wash.washSelections, planWashIds, isGuest),
        invalidCombinationsByWashType,
        amountDue,
        setAmountDue,
        ...promotion,
        ...getWizardPages(washData?.washTypesWithAddOns),
        requestedInteriorLaneId,
        setRequestedInteriorLaneId,
      }}
    >
      {children}
    </GetWashContextProvider>
  );
}

/** Of a code that was scanned for this sale. */
function usePromotionState() {
  const [initialPromoCode, setInitialPromoCode] = useSaleState<string | null | undefined>(undefined);
  const [promoValidForWashTypeIds, setPromoValidForWashTypeIds] = useSaleState<number[] | null | undefined>(undefined);
  const [skipToCheckout, setSkipToCheckout] = useSaleState(false);
  const [isPromotionalFormCode, setIsPromotionalFormCode] = useSaleState(false);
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
