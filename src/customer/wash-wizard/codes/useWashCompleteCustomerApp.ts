import { use, useState } from 'react';
import { EPopupTrigger } from '@/common';
import { ErrorUtility, useUserImpersonation } from '@/core';
import { PopupContext } from '@/customer/popups/PopupContext';
import { showAfterwards } from '@/features/wash-checkout/showAfterwards';
import { useWashCompletedNotice } from '@/features/wash-codes/useWashCompletedNotice';
import { useWashCompleteGlobal } from '@/features/wash-codes/useWashCompleteGlobal';
import { useGoBackToWashTab } from './useGoBackToWashTab';

/** After a wash the customer sees what the tenant has for that moment, and then the wash tab. */
export function useWashCompleteCustomerApp() {
  const { trigger } = use(PopupContext);
  const { impersonatingUserId } = useUserImpersonation();
  const showWashCompleted = useWashCompletedNotice();
  const goBackToWashTab = useGoBackToWashTab();
  const [loading, setLoading] = useState(false);

  const handleOnWashComplete = async () => {
    setLoading(true);
    const outcome = await ErrorUtility.watchError(() =>
      trigger(EPopupTrigger.CarWashComplete, () => void goBackToWashTab()),
    ).then(
      hasPopup => (hasPopup ? 'popup' : 'nothing'),
      () => 'failure',
    );
    setLoading(false);

    if (impersonatingUserId || outcome === 'failure') await goBackToWashTab();
    else if (outcome === 'nothing') showAfterwards(() => showWashCompleted(() => goBackToWashTab()));
  };

  return useWashCompleteGlobal({ handleOnWashComplete, handleNavOnClose: goBackToWashTab, loading });
}
