import { EAccountApproach } from '@/common';
import { useBrandingContext } from '@/core';
import { useAccountDataNullableAttendantApp } from './accountData';

/** How the customer's account is charged; for whoever has none yet, how the tenant's new ones are. */
export function useEffectiveAccountApproach(): EAccountApproach {
  const { info } = useBrandingContext();
  const { accountApproach } = useAccountDataNullableAttendantApp();
  return accountApproach ?? info?.account_standard_approach__c ?? EAccountApproach.ChargePerVehicleMulti;
}
