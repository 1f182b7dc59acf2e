import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText, useModal } from '@/core';
import { useWashCompleteCustomerApp } from '@/customer/wash-wizard/codes/useWashCompleteCustomerApp';
import type { WashCode } from '@/features/activity/WashCode';
import { WizardHeaderIcon } from './WizardHeaderIcon';

/** Gives up a code that no gate has taken, so it asks first. */
export function CloseVOvevIcon({ code }: { code: WashCode | false }) {
  const { confirm } = useModal();
  const text = useConfigurableText();
  const { onForceVOvevComplete, handleNavOnClose } = useWashCompleteCustomerApp();
  return (
    <WizardHeaderIcon
      testID={TEST_IDS.WashWizardNavigator_IconButton_ExitWizard}
      name="close"
      accessibilityLabel="Close"
      onPress={() =>
        confirm({
          headerText: 'Exit Wizard?',
          message: text(
            EConfigurableText.VOvevExitConfirmation,
            'Your wash then counts as used, even if the gate has not opened.',
          ),
          onConfirm: () => (code ? onForceVOvevComplete(code.external_id__c) : handleNavOnClose()),
        })
      }
    />
  );
}
