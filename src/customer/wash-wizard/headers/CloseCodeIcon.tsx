import { TEST_IDS } from '@/core';
import { useReturnToWallet } from '@/customer/wash-wizard/codes/useReturnToWallet';
import { useWashCompleteCustomerApp } from '@/customer/wash-wizard/codes/useWashCompleteCustomerApp';
import type { CodeScreenParams } from '@/features/wash-checkout/CodeScreenParams';
import { WizardHeaderIcon } from './WizardHeaderIcon';

type ShownWash = Pick<CodeScreenParams, 'code' | 'storedWashId' | 'remoteWashId'>;

/** Leaves a code. */
export function CloseCodeIcon({ code, ...wash }: ShownWash) {
  const { onWashCompleted, handleNavOnClose } = useWashCompleteCustomerApp();
  const { isZUDIntegration, returnToWallet } = useReturnToWallet(wash);

  const close = () => {
    if (returnToWallet) return handleNavOnClose(returnToWallet());
    return code ? onWashCompleted(code.external_id__c, isZUDIntegration) : handleNavOnClose();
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
