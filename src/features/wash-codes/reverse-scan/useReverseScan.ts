import { getReadableMessage, useModal } from '@/core';
import { useUserActivity } from '@/features/activity/useUserActivity';
import { readNumber, readScannedLink } from '@/features/wash-codes/readScannedLink';
import { useWashCompletedNotice } from '@/features/wash-codes/useWashCompletedNotice';
import { useIotWashCodeAPI } from './useIotWashCodeAPI';

type ReverseScanOptions = {
  /** Leaves the code once it was used. */
  handleNavOnClose: () => unknown;
};

export function useReverseScan({ handleNavOnClose }: ReverseScanOptions) {
  const { isVisible, showError } = useModal();
  const { sendWashCode } = useIotWashCodeAPI();
  const { forgetIncompleteActivity } = useUserActivity();
  const showWashCompleted = useWashCompletedNotice();

  /** Gives the code to the kiosk whose own code was scanned, and tells whether that took it. */
  const handleScan = async (codeExternalId: string, scannedText: string) => {
    const kioskId = readNumber(readScannedLink(scannedText), 'kioskId');
    if (kioskId === undefined) {
      showError('Invalid code');
      return false;
    }
    return sendWashCode(codeExternalId, kioskId).then(
      () => {
        forgetIncompleteActivity();
        showWashCompleted(handleNavOnClose);
        return true;
      },
      error => {
        // The request has reported it.
        showError(getReadableMessage(error) ?? 'Error scanning code');
        return false;
      },
    );
  };

  return { handleScan, isVisible };
}
