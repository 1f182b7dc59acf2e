import { useRef } from 'react';
import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useOnceServed } from '@/attendant/acting-for/useOnceServed';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { useAttendantModeApi, useModal, useOnChange } from '@/core';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { ESelectMode } from '@/features/garage/ESelectMode';
import { useOneAtATime, useReturns } from '@/ui';

/** Serves the customer of a scanned code, and opens what can be done for them. Where each car has a plan, it's chosen first. */
export function useServeScannedCustomer() {
  const { post } = useAttendantModeApi();
  const { setImpersonateHeaders, serveNextGuest } = useUserContextAttendantApp();
  const { isChargePerVehicle } = useAccountDataNullableAttendantApp();
  const { showError } = useModal();
  const openInWizard = useOpenInWizard();
  const { isBusy, run } = useOneAtATime();
  const hasServed = useRef(false);

  // The code of the next person must not be checked in the name of the one before.
  const leaveCustomer = () => {
    if (hasServed.current) serveNextGuest();
    hasServed.current = false;
  };
  useOnChange(leaveCustomer, [useReturns()]);

  // How their account is charged is known once it has loaded.
  const { goOn } = useOnceServed(hasFailed => {
    if (hasFailed) {
      leaveCustomer();
      return showError("We could not load the customer's data. Please try again.");
    }
    if (isChargePerVehicle) {
      return openInWizard(EAttendantWizardScreens.Garage, {
        screen: EGarageScreens.Initial,
        params: { selectMode: ESelectMode.AccountActions },
      });
    }
    return openInWizard(EAttendantWizardScreens.AccountActions, { showAccountPicker: false, hideBackButton: true });
  });

  return {
    isServing: isBusy,
    /** Tells whether there is such a customer. */
    async serveCustomer(userId: string) {
      let exists = false;
      await run(async () => {
        // The request has reported its failure.
        exists = await post<boolean>('exists-by-user-id', { userExtId: userId }).catch(() => false);
        if (!exists) return;
        setImpersonateHeaders({ userId });
        hasServed.current = true;
        await goOn(({ customer }) => customer?.userId === userId);
      });
      return exists;
    },
  };
}
