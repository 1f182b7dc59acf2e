import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useGetOfferedAddOns, useNavAfterInteriorAddOnsSelection } from './nextSteps';
import { SelectAddOnsOf } from './SelectAddOnsOf';

export function AttendantWizardSelectInteriorAddOnsScreen() {
  const { interiorWashSelections, mergeInteriorWashSelections } = useGetWashContext();
  const getOfferedAddOns = useGetOfferedAddOns();
  const goOn = useNavAfterInteriorAddOnsSelection();

  return (
    <SelectAddOnsOf
      selections={interiorWashSelections}
      addOns={getOfferedAddOns(interiorWashSelections.washType?.availableAddOns)}
      noAddOnsText="There are no interior add ons available. Please contact support if this issue continues"
      onContinue={addOns => {
        mergeInteriorWashSelections({ addOns });
        goOn();
      }}
    />
  );
}
