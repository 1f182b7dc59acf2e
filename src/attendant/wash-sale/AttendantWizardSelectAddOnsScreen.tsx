import { useRoute } from '@react-navigation/native';
import { EAddOnType } from '@/common';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useGetOfferedAddOns, useNavAfterAddOnsSelection } from './nextSteps';
import { SelectAddOnsOf } from './SelectAddOnsOf';

/** What can be had with the wash. After somebody has got an account, that is only another wash. */
export function AttendantWizardSelectAddOnsScreen() {
  const { additionalWashOnly = false } = (useRoute().params ?? {}) as { additionalWashOnly?: boolean };
  const { addOnData, washSelections, mergeWashSelections } = useGetWashContext();
  const getOfferedAddOns = useGetOfferedAddOns();
  const goOn = useNavAfterAddOnsSelection();

  const isShown = ({ type }: { type: EAddOnType }) => !additionalWashOnly || type === EAddOnType.AdditionalWash;
  const available = addOnData.availableAddOns ?? [];
  return (
    <SelectAddOnsOf
      selections={washSelections}
      addOns={additionalWashOnly ? available.filter(isShown) : getOfferedAddOns(available)}
      noAddOnsText="There are no add ons available. Please contact support if this issue continues"
      onContinue={chosen => {
        const chosenBefore = (washSelections.addOns ?? []).filter(addOn => !isShown(addOn));
        mergeWashSelections({ addOns: [...chosenBefore, ...chosen] });
        goOn();
      }}
    />
  );
}
