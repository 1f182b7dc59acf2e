import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useNavAfterDetailAddOnsSelection, useNavAfterDetailWashSelection } from './nextSteps';
import { SelectCleaningAddOns } from './SelectCleaningAddOns';
import { SelectCleaningType } from './SelectCleaningType';

export function SelectDetailWashTypeScreen() {
  const { detailWashSelections, mergeDetailWashSelections } = useGetWashContext();
  const text = useConfigurableText();
  return (
    <SelectCleaningType
      selections={detailWashSelections}
      mergeSelections={mergeDetailWashSelections}
      header={text(
        EConfigurableText.DetailWashSelectionHeader,
        'Would you like a detail service with your wash today?',
      )}
      noWashTypesText="There are no detail wash types for this location."
      onContinue={useNavAfterDetailWashSelection()}
      onSkip={useNavAfterDetailAddOnsSelection()}
    />
  );
}

export function SelectDetailAddOnsScreen() {
  const { detailWashSelections, mergeDetailWashSelections } = useGetWashContext();
  return (
    <SelectCleaningAddOns
      selections={detailWashSelections}
      mergeSelections={mergeDetailWashSelections}
      noAddOnsText="There are no detail add ons available. Please contact support if this issue continues"
      onContinue={useNavAfterDetailAddOnsSelection()}
    />
  );
}
