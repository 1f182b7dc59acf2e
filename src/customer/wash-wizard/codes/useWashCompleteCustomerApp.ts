import { use, useState } from 'react';
import { EPopupTrigger } from '@/common';
import { ErrorUtility, useUserImpersonation } from '@/core';
import { PopupContext } from '@/customer/popups/PopupContext';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { showAfterwards } from '@/features/wash-checkout/showAfterwards';
import { useWashCompletedNotice } from '@/features/wash-codes/useWashCompletedNotice';
import { useWashCompleteGlobal } from '@/features/wash-codes/useWashCompleteGlobal';
import { useGoBackToWashTab } from './useGoBackToWashTab';

/** After a wash the customer sees what the tenant has for that moment, and then the wash tab. */
export function useWashCompleteCustomerApp() {
  const { setInitialPromoCode } = useGetWashContext();
  const { trigger } = use(PopupContext);
  const { impersonatingUserId } = useUserImpersonation();
  const showWashCompleted = useWashCompletedNotice();
  const goBackToWashTab = useGoBackToWashTab();
  const [loading, setLoading] = useState(false);

  const handleNavOnClose = async (pending?: Promise<unknown>) => {
    setInitialPromoCode(undefined);
    await goBackToWashTab(pending);
  };

  const handleOnWashComplete = async () => {
    setLoading(true);
    const outcome = await ErrorUtility.watchError(() =>
      trigger(EPopupTrigger.CarWashComplete, () => void handleNavOnClose()),
    ).then(
      hasPopup => (hasPopup ? 'popup' : 'nothing'),
      () => 'failure',
    );
    setLoading(false);

    if (impersonatingUserId || outcome === 'failure') await handleNavOnClose();
    else if (outcome === 'nothing') showAfterwards(() => showWashCompleted(() => handleNavOnClose()));
  };

  return useWashCompleteGlobal({ handleOnWashComplete, handleNavOnClose, loading });
}
