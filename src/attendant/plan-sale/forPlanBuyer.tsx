import type { ComponentType } from 'react';
import { useAccountPickerBottomSheetAttendantApp } from '@/attendant/acting-for/accounts/useAccountPickerBottomSheetAttendantApp';
import { usePlanRefusal } from '@/attendant/sessions/plan-offers/usePlanRefusal';
import { usePlanRefusalText } from '@/attendant/sessions/plan-offers/usePlanRefusalText';
import { EBrandingImage } from '@/common';
import { EmptyViewPlaceholder, ZudButton } from '@/ui';

/** A step on the way to a plan. Where none may be sold, staff read why instead. */
export function forPlanBuyer(Screen: ComponentType) {
  return function ForPlanBuyer() {
    const refusal = usePlanRefusal();
    return refusal ? <PlanRefused canChooseAccount={refusal === 'shared'} /> : <Screen />;
  };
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
