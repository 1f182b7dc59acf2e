import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useSaleState } from '@/attendant/acting-for/useSaleState';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { usePlanRefusal } from '@/attendant/sessions/plan-offers/usePlanRefusal';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { useBrandingContext, useLoadingModal, useOnChange } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { WashWizardService } from '@/features/wash-choice/WashWizardService';
import { EWashTypeImageType } from '@/features/wash-choice/wash-types/getWashTypeImageUrl';
import { SelectWashTypes } from '@/features/wash-choice/wash-types/SelectWashTypes';
import { useIsFocusedEffect } from '@/ui';
import { useRetailWashApproachNav } from './checkout/useRetailWashApproachNav';
import { useNavAfterRetailWashSelection } from './nextSteps';

/** The washes of the site. A press on one leads on. */
export function AttendantWizardSelectWashScreen() {
  const { washData, refreshWashData, washSelections, planWashIds, ...wash } = useGetWashContext();
  const { promoValidForWashTypeIds: promotedIds } = wash;
  const { selectedSubscription } = useAccountDataNullableAttendantApp();
  const choose = useChooseWash();

  const washTypes = WashWizardService.mapToWashTypes(washData ?? [], washSelections).filter(
    ({ id }) => !promotedIds || promotedIds.includes(id),
  );
  const choosesItself = selectedSubscription || (promotedIds && !washSelections.washType);
  const [only] = choosesItself && washTypes.length === 1 ? washTypes : [];
  const [chosenId, setChosenId] = useSaleState<number | undefined>(undefined);
  useIsFocusedEffect(() => {
    // Whoever comes back wants to go further back, or to read what there is.
    if (!only || only.id === chosenId) return;
    setChosenId(only.id);
    choose(only);
  }, [only?.id]);

  if (!washData) return <SomethingWentWrongScreen retry={refreshWashData} />;
  if (!washTypes.length) {
    return <SomethingWentWrongScreen customText="There are no wash types for this location." />;
  }
  return (
    <SelectWashTypes
      washTypeCards={washTypes.map(washType => ({
        washType,
        disabled: false,
        isIncluded: planWashIds.includes(washType.id),
      }))}
      onWashTypePress={choose}
      imageType={EWashTypeImageType.ATTENDANT_MODE}
      showWashHeader={false}
      showAttachmentMessage={!!washSelections.hasAttachments}
    />
  );
}

function useChooseWash() {
  const { washSelections, mergeWashSelections, skipToCheckout } = useGetWashContext();
  const { washTypePlanConversionMappings: mappings, loadingWashTypeUpsellMappings } = useAttendantWizardContext();
  const { selectedSubscription } = useAccountDataNullableAttendantApp();
  const alwaysOffersPlan = useBrandingContext().attendantModeConfiguration?.always_show_plan_upsell;
  const mayBuyPlan = !usePlanRefusal() && !selectedSubscription;
  const openInWizard = useOpenInWizard();
  const goToCheckout = useRetailWashApproachNav();
  const goOn = useNavAfterRetailWashSelection();

  // Whether there is a plan for the wash may still be on its way.
  const isUnknown = mayBuyPlan && !alwaysOffersPlan && !mappings && loadingWashTypeUpsellMappings;
  const [awaiting, setAwaiting] = useSaleState<WashTypeWithAddOns | undefined>(undefined);
  useLoadingModal(!!awaiting, 'Looking for plans');

  const leadOn = (washType: WashTypeWithAddOns) => {
    const leadsToPlan = mappings?.some(({ wash_type_id }) => wash_type_id === washType.external_id__c);
    if (mayBuyPlan && (alwaysOffersPlan || leadsToPlan)) openInWizard(EAttendantWizardScreens.UpgradeToMembership);
    else goOn(washType);
  };
  useOnChange(() => {
    if (!awaiting || isUnknown) return;
    setAwaiting(undefined);
    leadOn(awaiting);
  }, [awaiting, isUnknown]);

  return (washType: WashTypeWithAddOns) => {
    const isSame = washType.id === washSelections.washType?.id;
    // Extras and a prepaid wash were for the choice before.
    mergeWashSelections({ washType, addOns: isSame ? washSelections.addOns : undefined, storedWashId: undefined });

    if (skipToCheckout) goToCheckout();
    else if (isUnknown) setAwaiting(washType);
    else leadOn(washType);
  };
}
