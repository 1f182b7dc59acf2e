import { type PropsWithChildren, useState } from 'react';
import { useFetchDataByKey, useWashWizardApi } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useMemberPriceIdsCustomerApp } from '@/customer/accounts/useMemberPriceIdsCustomerApp';
import { MemberContextProvider } from '@/customer/plans/MemberContext';
import { useUserContext } from '@/customer/user/UserContext';
import {
  calculateBillingStatusFromSubscription,
  calculateIsBillingStatusMemberType,
  calculateIsMember,
} from '@/features/accounts/billingStatus';
import { EBillingStatus } from '@/features/accounts/EBillingStatus';
import { useAccountHasMembershipGlobal } from '@/features/plans/membership/useAccountHasMembershipGlobal';
import { readFirstDeviceWashDate } from '@/features/wash-checkout/firstDeviceWashDate';
import { useAccountApproachCustomerApp } from './useAccountApproachCustomerApp';

/** Tells the customer app's screens how it stands with the membership. */
export function MemberProvider({ children }: PropsWithChildren) {
  const { isFleetPayPerWash, accountVehicles } = useAccountData();
  const { isInTrial, updateIsTrial } = useTrial();
  const { billingStatus, setBillingStatus } = useBillingStatus(isInTrial);
  const prices = useMemberPriceIdsCustomerApp();

  const selectedIsMember = calculateIsMember({ isFleetPayPerWash, billingStatus, ...prices });
  const accountHasMembership = useAccountHasMembershipGlobal({
    executeApproach: useAccountApproachCustomerApp(),
    selectedIsMember,
    accountVehicles,
    isFleetPayPerWash,
  });

  return (
    <MemberContextProvider
      value={{
        billingStatus,
        setBillingStatus,
        accountHasMembership,
        selectedIsAccountMember: calculateIsBillingStatusMemberType(billingStatus),
        selectedIsMemberOrTrial: selectedIsMember || isInTrial,
        isInTrial,
        updateIsTrial,
        ...prices,
      }}
    >
      {children}
    </MemberContextProvider>
  );
}

/** The first wash of somebody who has never washed on this device may be a gift. The server decides, once. */
function useTrial() {
  const { post } = useWashWizardApi();
  const { external_id__c, unlimited_washes__c } = useUserContext().currentMobileUser;
  const { selectedSubscription, accountVehicles } = useAccountData();
  // Which vehicle is selected isn't known yet when the app starts.
  const hasSubscription = !!selectedSubscription || accountVehicles.some(({ subscription }) => subscription);

  const { data, setData } = useFetchDataByKey(
    external_id__c,
    async () => {
      if (hasSubscription || unlimited_washes__c || (await readFirstDeviceWashDate())) return false;
      return !!(await post<boolean>('is-trial', { deviceWashDate: null }));
    },
    { followsAccount: false },
  );
  return { isInTrial: !!data, updateIsTrial: (isInTrial: boolean) => setData(isInTrial) };
}

function useBillingStatus(isInTrial: boolean) {
  const { unlimited_washes__c } = useUserContext().currentMobileUser;
  const { status, cancel_at_period_end } = useAccountData().selectedSubscription ?? {};
  const calculate = () => {
    if (unlimited_washes__c) return EBillingStatus.Unlimited;
    if (isInTrial) return EBillingStatus.Trial;
    return calculateBillingStatusFromSubscription(status, !!cancel_at_period_end);
  };

  const facts = [unlimited_washes__c, isInTrial, status, !!cancel_at_period_end].join();
  const [override, setOverride] = useState<{ facts: string; billingStatus: EBillingStatus }>();
  return {
    billingStatus: override?.facts === facts ? override.billingStatus : calculate(),
    setBillingStatus: (billingStatus: EBillingStatus) => setOverride({ facts, billingStatus }),
  };
}
