import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useNavAfterInteriorAddOnsSelection, useNavAfterInteriorWashSelection } from './nextSteps';
import { SelectCleaningAddOns } from './SelectCleaningAddOns';
import { SelectCleaningType } from './SelectCleaningType';

export function SelectInteriorWashTypeScreen() {
  const { interiorWashSelections, mergeInteriorWashSelections } = useGetWashContext();
  const text = useConfigurableText();
  return (
    <SelectCleaningType
      selections={interiorWashSelections}
      mergeSelections={mergeInteriorWashSelections}
      header={text(
        EConfigurableText.InteriorWashSelectionHeader,
        'Would you like an interior service with your wash today?',
      )}
      noWashTypesText="There are no interior wash types for this location."
      onContinue={useNavAfterInteriorWashSelection()}
      onSkip={useNavAfterInteriorAddOnsSelection()}
    />
  );
}

export function SelectInteriorAddOnsScreen() {
  const { interiorWashSelections, mergeInteriorWashSelections } = useGetWashContext();
  return (
    <SelectCleaningAddOns
      selections={interiorWashSelections}
      mergeSelections={mergeInteriorWashSelections}
      noAddOnsText="There are no interior add ons available. Please contact support if this issue continues"
      onContinue={useNavAfterInteriorAddOnsSelection()}
    />
  );
}
