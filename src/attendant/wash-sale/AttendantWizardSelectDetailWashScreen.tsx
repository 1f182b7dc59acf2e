import { EConfigurableText } from '@/common';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useNavAfterDetailAddOnsSelection, useNavAfterDetailWashSelection } from './nextSteps';
import { SelectCleaningWash } from './SelectCleaningWash';

export function AttendantWizardSelectDetailWashScreen() {
  const { washSelections, interiorWashSelections, detailWashSelections, mergeDetailWashSelections } =
    useGetWashContext();
  const onContinue = useNavAfterDetailWashSelection();
  const onSkip = useNavAfterDetailAddOnsSelection();
  const hasOther = !!washSelections.washType || !!interiorWashSelections.washType;

  return (
    <SelectCleaningWash
      selections={detailWashSelections}
      mergeSelections={mergeDetailWashSelections}
      headerKey={EConfigurableText.AmWizardDetailWashSelectionScreenHeader}
      subheaderKey={EConfigurableText.AmWizardDetailWashSelectionScreenSubHeader}
      loadingText="Loading detail wash types..."
      noWashTypesText="There are no detail wash types for this location."
      onContinue={onContinue}
      onSkip={hasOther ? onSkip : undefined}
    />
  );
}
