import { TEST_IDS, useModal } from '@/core';
import { useReturnToWallet } from '@/customer/wash-wizard/codes/useReturnToWallet';
import { useWashCompleteCustomerApp } from '@/customer/wash-wizard/codes/useWashCompleteCustomerApp';
import { useUserActivity } from '@/features/activity/useUserActivity';
import type { CodeScreenParams } from '@/features/wash-checkout/CodeScreenParams';
import { useWashCodeData } from '@/features/wash-codes/code-screen/useWashCodeData';
import { useCodeSite } from '@/features/wash-codes/useCodeSite';
import { WizardHeaderIcon } from './WizardHeaderIcon';

type ShownWash = Pick<CodeScreenParams, 'code' | 'isTaken' | 'siteId' | 'storedWashId' | 'remoteWashId'>;

/** Leaves a code. One that may be unused is kept. */
export function CloseCodeIcon({ code, isTaken, ...wash }: ShownWash) {
  const { onWashCompleted, handleNavOnClose } = useWashCompleteCustomerApp();
  const { isHere } = useCodeSite(wash.siteId);
  const { isVacuumCode } = useWashCodeData(code || undefined);
  const { keepCode, leaveCode, putCodeAside } = useUserActivity();
  const { isZUDIntegration, returnToWallet } = useReturnToWallet(wash);
  const { confirm } = useModal();

  const close = () => {
    if (returnToWallet) return handleNavOnClose(returnToWallet());
    if (!code) return handleNavOnClose();
    // The gate has told the server already.
    if (isTaken) return onWashCompleted(code.external_id__c, true);

    const saveForLater = () => {
      if (isHere) putCodeAside();
      else keepCode(code.external_id__c);
      return handleNavOnClose();
    };
    if (isZUDIntegration && !isVacuumCode) {
      if (isHere) leaveCode();
      return saveForLater();
    }
    // Nothing here can tell whether the code was taken.
    return confirm({
      headerText: 'Have you used this code?',
      message: 'A used code is not shown again.',
      confirmText: 'Yes',
      onConfirm: () => onWashCompleted(code.external_id__c),
      denyText: 'Save for Later',
      onDeny: () => void saveForLater(),
    });
  };
  return (
    <WizardHeaderIcon
      testID={TEST_IDS.WashWizardNavigator_IconButton_Close}
      name="close"
      accessibilityLabel="Close"
      onPress={close}
    />
  );
}
