import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import type { AccountData } from '@/features/accounts/getAccountData';

interface AddPlanOptions
  extends Pick<
    AccountData,
    'isChargePerVehicle' | 'isFleet' | 'isFleetPayPerWash' | 'isPrimaryAccountHolder' | 'accountVehicles'
  > {
  goToSignup: () => void;
}

/** The button to another plan, for accounts whose vehicles have one each. Without a text of the tenant it has none. */
export function useChargePerVehicleAddPlanButtonGlobal({
  isChargePerVehicle,
  isFleet,
  isFleetPayPerWash,
  isPrimaryAccountHolder,
  accountVehicles,
  goToSignup,
}: AddPlanOptions) {
  const text = useConfigurableText();
  const hasPlan = accountVehicles.some(({ vehicle }) => vehicle.active_subscription_id);

  return {
    showJoinNowButton: isChargePerVehicle && !isFleet && !isFleetPayPerWash && isPrimaryAccountHolder,
    joinOrAdditionalJoinText: text(
      hasPlan ? EConfigurableText.JoinButtonAdditionalAccount : EConfigurableText.JoinButton,
    ),
    goToSignup,
  };
}
