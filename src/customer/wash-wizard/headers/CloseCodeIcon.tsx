import { TEST_IDS } from '@/core';
import { useReturnToWallet } from '@/customer/wash-wizard/codes/useReturnToWallet';
import { useWashCompleteCustomerApp } from '@/customer/wash-wizard/codes/useWashCompleteCustomerApp';
import { useUserActivity } from '@/features/activity/useUserActivity';
import type { CodeScreenParams } from '@/features/wash-checkout/CodeScreenParams';
import { useCodeSite } from '@/features/wash-codes/useCodeSite';
import { WizardHeaderIcon } from './WizardHeaderIcon';

type ShownWash = Pick<CodeScreenParams, 'code' | 'siteId' | 'storedWashId' | 'remoteWashId'>;

/** Leaves a code. One that is for another site is kept until the customer is there. */
export function CloseCodeIcon({ code, siteId, ...wash }: ShownWash) {
  const { onWashCompleted, handleNavOnClose } = useWashCompleteCustomerApp();
  const { isHere } = useCodeSite(siteId);
  const { keepCode } = useUserActivity();
  const { isZUDIntegration, returnToWallet } = useReturnToWallet(wash);

  const close = () => {
    if (returnToWallet) return handleNavOnClose(returnToWallet());
    if (!code) return handleNavOnClose();
    if (isHere) return onWashCompleted(code.external_id__c, isZUDIntegration);
    keepCode(code.external_id__c);
    return handleNavOnClose();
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
