import { type PropsWithChildren, use, useState } from 'react';
import { EPopupTrigger } from '@/common';
import { ApiContext, USE_DEFAULT_ACCOUNT_HEADER, useOnChange, useUserImpersonation } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import type { RootNavigation } from '@/customer/links/useInAppLink';
import { useUserContext } from '@/customer/user/UserContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useTriggerPopup } from '@/features/popups/useTriggerPopup';
import { getAccountHasMembership } from './getAccountHasMembership';
import { PopupContext, type PopupContextValue } from './PopupContext';
import { PopupRendererCustomerApp } from './PopupRendererCustomerApp';
import { useOnAppLoad } from './useOnAppLoad';

/** Shows the tenant's popups to customers. Staff who act for one see none. */
export function PopupProvider({ children }: PropsWithChildren) {
  const { accountIdHeader } = use(ApiContext);
  const { impersonatingUserId } = useUserImpersonation();
  const { popup, triggerPopup, removePopup } = useTriggerPopup();
  const isMember = useAccountHasMembership();
  const [rootNavigation, setRootNavigation] = useState<RootNavigation>();

  const trigger: PopupContextValue['trigger'] = async (moment, onClose, menuOption) =>
    !impersonatingUserId && triggerPopup(moment, isMember, onClose, menuOption);

  const tell = (moment: EPopupTrigger) => {
    trigger(moment).catch(() => {
      // Reported by the request. The customer misses nothing.
    });
  };
  useOnAppLoad(() => {
    tell(EPopupTrigger.FriendReferred);
    tell(EPopupTrigger.Login);
  });
  // Each account may have a membership that ends.
  useOnChange(() => {
    // The account is about to get its own name.
    if (accountIdHeader !== USE_DEFAULT_ACCOUNT_HEADER) tell(EPopupTrigger.SubscriptionCancelled);
  }, [accountIdHeader]);

  return (
    <PopupContext value={{ trigger, initialize: setRootNavigation }}>
      {children}
      {popup && <PopupRendererCustomerApp popup={popup} rootNav={rootNavigation} removePopup={removePopup} />}
    </PopupContext>
  );
}

function useAccountHasMembership() {
  const { currentMobileUser } = useUserContext();
  const { selectedVehicle } = useGarageContext();
  return getAccountHasMembership(useAccountData(), currentMobileUser, selectedVehicle?.accountVehicle);
}
