import { EConfigurableText } from '@/common';
import { useConfigurableText, useModal } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';

/** Some fleets wash only where they are. */
export function useFleetRemoteWashValidation() {
  const { isFleetOrFleetPayPerWash, allowRemoteWashPurchases } = useAccountData();
  const { showError } = useModal();
  const text = useConfigurableText();

  const showFleetRemoteWashError = () =>
    showError(text(EConfigurableText.FleetLevelRemoteWashNotAllowed, REMOTE_WASH_NOT_ALLOWED));

  return {
    isFleetOrFleetPayPerWash,
    allowRemoteWashPurchases,
    showFleetRemoteWashError,
    /** For remote washes only. Says so when the account may not buy one. */
    validateIsRemoteWashPurchaseAllowed() {
      if (!allowRemoteWashPurchases) showFleetRemoteWashError();
      return allowRemoteWashPurchases;
    },
  };
}

const REMOTE_WASH_NOT_ALLOWED =
  'Remote wash purchase not allowed for this fleet. Please visit a location to complete your wash.';
