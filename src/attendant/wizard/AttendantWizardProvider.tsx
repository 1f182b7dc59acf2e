import { type PropsWithChildren, use, useState } from 'react';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useSaleState } from '@/attendant/acting-for/useSaleState';
import { EAcknowledgmentKey } from '@/common';
import { useBrandingContext, useOnChange } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { useFetchLoyaltyConfig } from '@/features/loyalty/useFetchLoyaltyConfig';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { useProductsContext } from '@/features/products/ProductsContext';
import { EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import { AttendantWizardContextProvider, type CustomerInfo } from './AttendantWizardContext';
import { ECheckoutStatus } from './ECheckoutStatus';
import { selectConvertingPlans } from './selectConvertingPlans';
import { useGetLocationWashTypes } from './useGetLocationWashTypes';
import { useGetWashTypePlanConversionMappings } from './useGetWashTypePlanConversionMappings';
import { withAttendantModePlanSignUp } from './withAttendantModePlanSignUp';

/** What the screens share on which staff sell, and the start of the next sale. */
export const AttendantWizardProvider = withAttendantModePlanSignUp({
  acknowledgmentKey: EAcknowledgmentKey.AttendantModeSignUp,
})(({ children }: PropsWithChildren) => {
  const { getServed, serve } = useServed();
  const { isGuest, hasAccount, serveNextGuest } = useUserContextAttendantApp();
  const { info } = useBrandingContext();
  const { washData, washSelections, wizardLocation } = useGetWashContext();
  const { setVehicleInitialValues } = use(EvoxDataContext);

  const [customerInfo, setCustomerInfo] = useSaleState(NO_INFO);
  const [chosenStatus, setCheckoutStatus] = useSaleState<ECheckoutStatus | undefined>(undefined);

  const washTypeExtIds = useLatestIds(washData);
  const { washTypePlanConversionMappings, loading } = useGetWashTypePlanConversionMappings(washTypeExtIds);
  const { locationWashTypes, loading: loadingLocationWashTypes } = useGetLocationWashTypes(
    washTypeExtIds,
    wizardLocation?.external_id__c,
  );
  const selectedWashTypeConversionMappings = useOfferedPlans(
    washTypePlanConversionMappings?.filter(
      ({ wash_type_id }) => wash_type_id === washSelections.washType?.external_id__c,
    ) ?? [],
  );

  const { loyaltyConfig, loadingLoyaltyConfig } = useFetchLoyaltyConfig();

  return (
    <AttendantWizardContextProvider
      value={{
        customerInfo,
        mergeCustomerInfo: changes => setCustomerInfo(present => ({ ...present, ...changes })),
        checkoutStatus: chosenStatus ?? (hasAccount ? User : isGuest ? Guest : None),
        setCheckoutStatus,
        resetAttendantWizard(toGuest) {
          setVehicleInitialValues();
          if (toGuest) serveNextGuest();
          else serve(getServed().customer);
        },

        pointsName: loadingLoyaltyConfig ? undefined : loyaltyConfig?.points_name_plural || 'points',
        showHasAttachments:
          !!info?.always_show_accessories_prompt ||
          !!washData?.some(({ supports_accessories__c }) => supports_accessories__c === false),
        washTypePlanConversionMappings,
        selectedWashTypeConversionMappings,
        loadingWashTypeUpsellMappings: loading,
        locationWashTypes,
        loadingLocationWashTypes,
      }}
    >
      {children}
    </AttendantWizardContextProvider>
  );
});

const { User, Guest, None } = ECheckoutStatus;
const NO_INFO: CustomerInfo = {};

/** While the next customer's washes are on their way, the site still has the same ones. */
function useLatestIds(washTypes?: WashTypeWithAddOns[] | null) {
  const ids = washTypes?.map(({ external_id__c }) => external_id__c);
  const [latest, setLatest] = useState(ids);
  if (ids && ids.join() !== latest?.join()) setLatest(ids);
  return ids ?? latest;
}

/** Offers the plans that go with the chosen wash, and gives the mappings that lead to one of them. */
function useOfferedPlans(mappings: { wash_type_id: string; product_id: number }[]) {
  const { standardProductsForPriceGroup: plans } = useProductsContext();
  const { setProducts } = usePlanSignup();
  const offered = mappings.filter(({ product_id }) => plans?.some(({ id }) => id === product_id));

  useOnChange(() => {
    setProducts(selectConvertingPlans(plans ?? [], offered));
  }, [plans, offered.map(({ product_id }) => product_id).join()]);

  return offered;
}
