import { useRoute } from '@react-navigation/native';
import { EConfigurableText } from '@/common';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useNavAfterInteriorWashSelection, useNavAfterSkippedInterior } from './nextSteps';
import { SelectCleaningWash } from './SelectCleaningWash';

export function AttendantWizardSelectInteriorWashScreen() {
  const { hideSkipButton = false } = (useRoute().params ?? {}) as { hideSkipButton?: boolean };
  const { interiorWashSelections, mergeInteriorWashSelections } = useGetWashContext();
  const onContinue = useNavAfterInteriorWashSelection();
  const onSkip = useNavAfterSkippedInterior();

  return (
    <SelectCleaningWash
      selections={interiorWashSelections}
      mergeSelections={mergeInteriorWashSelections}
      headerKey={EConfigurableText.AmWizardInteriorWashSelectionScreenHeader}
      subheaderKey={EConfigurableText.AmWizardInteriorWashSelectionScreenSubHeader}
      loadingText="Loading interior wash types..."
      noWashTypesText="There are no interior wash types for this location."
      onContinue={onContinue}
      onSkip={hideSkipButton ? undefined : onSkip}
    />
  );
}
