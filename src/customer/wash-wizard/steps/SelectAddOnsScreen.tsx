import { EConfigurableText } from '@/common';
import { EkLoadingScreen, useConfigurableText } from '@/core';
import { useFleetRemoteWashValidation } from '@/customer/wash-wizard/useFleetRemoteWashValidation';
import { useGetOfferedAddOns } from '@/customer/wash-wizard/useGetOfferedAddOns';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { AddOn } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { EAddOnPickerImageType } from '@/features/wash-choice/add-ons/maybeGetAddOnFullImage';
import { SelectAddOns } from '@/features/wash-choice/add-ons/SelectAddOns';
import { useNavAfterWashSelection } from './nextSteps';

export function SelectAddOnsScreen() {
  const { washSelections, addOnData, invalidCombinationsByWashType, wizardLocation } = useGetWashContext();
  const { washType, addOns: chosen } = washSelections;
  const offered = useGetOfferedAddOns()(addOnData.availableAddOns);
  const { goOnWith, isOrdering } = useGoOn();
  const text = useConfigurableText();

  if (isOrdering) return <EkLoadingScreen loadingText={text(EConfigurableText.LoadingMessageWashWizard)} />;
  if (!washType) {
    return (
      <SomethingWentWrongScreen customText="There are no add ons available. Please cotnact support if this issue continues" />
    );
  }
  return (
    <SelectAddOns
      addOns={offered}
      selectedWashType={washType}
      invalidCombosByWashType={invalidCombinationsByWashType}
      initialSelectedIds={chosen?.map(({ id }) => id)}
      imageType={EAddOnPickerImageType.EndUser}
      priceGroupId={wizardLocation?.price_group_id__c}
      onContinue={goOnWith}
      contentHeader={text(EConfigurableText.AddOnSelectionHeader, 'Select Wash Type', 'mayBeEmpty')}
    />
  );
}

function useGoOn() {
  const { washSelections, mergeWashSelections, isRemoteWash } = useGetWashContext();
  const { validateIsRemoteWashPurchaseAllowed } = useFleetRemoteWashValidation();
  const { goOn, isOrdering } = useNavAfterWashSelection();

  const goOnWith = async (addOns: AddOn[] = []) => {
    if (isRemoteWash && !validateIsRemoteWashPurchaseAllowed()) return;
    mergeWashSelections({ addOns });
    await goOn({ washType: washSelections.washType, addOns, storedWashId: washSelections.storedWashId });
  };
  return { goOnWith, isOrdering };
}
