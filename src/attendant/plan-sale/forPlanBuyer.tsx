import type { ComponentType } from 'react';
import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useAccountPickerBottomSheetAttendantApp } from '@/attendant/acting-for/accounts/useAccountPickerBottomSheetAttendantApp';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { usePlanRefusal } from '@/attendant/sessions/plan-offers/usePlanRefusal';
import { usePlanRefusalText } from '@/attendant/sessions/plan-offers/usePlanRefusalText';
import { EBrandingImage } from '@/common';
import { useOwnedState } from '@/core';
import { EmptyViewPlaceholder, ZudButton } from '@/ui';

/** A step on the way to a plan. Where none may be sold, staff read why instead. */
export function forPlanBuyer(Screen: ComponentType, plan?: Parameters<typeof usePlanRefusal>[0]) {
  return function ForPlanBuyer() {
    const refusal = usePlanRefusal(plan);
    const isFleetPlanNew = useIsFleetPlanNew();
    if (!refusal || (refusal === 'fleet' && isFleetPlanNew)) return <Screen />;
    return <PlanRefused canChooseAccount={refusal === 'shared'} />;
  };
}

/** Whether the fleet came to this step without a plan: one that it has now was bought here. */
function useIsFleetPlanNew() {
  const { served } = useServed();
  const { hasFleetPlan } = useAccountDataNullableAttendantApp();
  const [isNew] = useOwnedState([served.account, served.vehicleId].join(), hasFleetPlan === false);
  return isNew;
}

function PlanRefused({ canChooseAccount }: { canChooseAccount: boolean }) {
  const { openAccountPicker } = useAccountPickerBottomSheetAttendantApp();
  return (
    <EmptyViewPlaceholder
      brandImage={EBrandingImage.Generic}
      title="No Membership Can Be Sold Here"
      message={usePlanRefusalText()}
    >
      {canChooseAccount && (
        <ZudButton
          buttonType="filled"
          colorType="accent"
          label="Choose Another Account"
          onPress={() => openAccountPicker({ onlyPrimary: true, header: 'Accounts of their own' })}
        />
      )}
    </EmptyViewPlaceholder>
  );
}
