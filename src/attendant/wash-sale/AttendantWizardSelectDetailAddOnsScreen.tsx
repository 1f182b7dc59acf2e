import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useGetOfferedAddOns, useNavAfterDetailAddOnsSelection } from './nextSteps';
import { SelectAddOnsOf } from './SelectAddOnsOf';

export function AttendantWizardSelectDetailAddOnsScreen() {
  const { detailWashSelections, mergeDetailWashSelections } = useGetWashContext();
  const getOfferedAddOns = useGetOfferedAddOns();
  const goOn = useNavAfterDetailAddOnsSelection();

  return (
    <SelectAddOnsOf
      selections={detailWashSelections}
      addOns={getOfferedAddOns(detailWashSelections.washType?.availableAddOns)}
      noAddOnsText="There are no detail add ons available. Please contact support if this issue continues"
      onContinue={addOns => {
        mergeDetailWashSelections({ addOns });
        goOn();
      }}
    />
  );
}
