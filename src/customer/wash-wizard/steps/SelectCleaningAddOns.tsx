import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { useGetOfferedAddOns } from '@/customer/wash-wizard/useGetOfferedAddOns';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { CleaningSelections } from '@/features/checkout/wash-selection/WashSelections';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { EAddOnPickerImageType } from '@/features/wash-choice/add-ons/maybeGetAddOnFullImage';
import { SelectAddOns } from '@/features/wash-choice/add-ons/SelectAddOns';
import { useAction } from '@/ui';

interface SelectCleaningAddOnsProps {
  selections: CleaningSelections;
  mergeSelections: (selections: CleaningSelections) => void;
  noAddOnsText: string;
  onContinue: (selections: CleaningSelections) => Promise<unknown>;
}

/** What can be had with the chosen cleaning. */
export function SelectCleaningAddOns({
  selections,
  mergeSelections,
  noAddOnsText,
  onContinue,
}: SelectCleaningAddOnsProps) {
  const { invalidCombinationsByWashType, wizardLocation } = useGetWashContext();
  const { washType, addOns: chosen } = selections;
  const offered = useGetOfferedAddOns()(washType?.availableAddOns);
  const text = useConfigurableText();
  const { run, isBusy } = useAction(onContinue);

  if (!offered.length || !washType) return <SomethingWentWrongScreen customText={noAddOnsText} />;
  return (
    <SelectAddOns
      addOns={offered}
      selectedWashType={washType}
      invalidCombosByWashType={invalidCombinationsByWashType}
      initialSelectedIds={chosen?.map(({ id }) => id)}
      imageType={EAddOnPickerImageType.EndUser}
      priceGroupId={wizardLocation?.price_group_id__c}
      onContinue={(addOns = []) => {
        mergeSelections({ addOns });
        return run({ washType, addOns });
      }}
      loading={isBusy}
      contentHeader={text(EConfigurableText.AddOnSelectionHeader, 'Select Add-Ons', 'mayBeEmpty')}
    />
  );
}
