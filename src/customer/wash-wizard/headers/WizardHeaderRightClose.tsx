import { TEST_IDS, useAppModeContext, useImpersonationModeHelpers, useModal } from '@/core';
import { useWashCompleteCustomerApp } from '@/customer/wash-wizard/codes/useWashCompleteCustomerApp';
import { WizardHeaderIcon } from './WizardHeaderIcon';

/** Closes the wizard. Staff who serve a guest are asked first, and go back to their own app. */
export function WizardHeaderRightClose() {
  const { isGuestMode } = useImpersonationModeHelpers();
  return isGuestMode ? <CancelTransaction /> : <CloseWizard />;
}

function CancelTransaction() {
  const { confirm } = useModal();
  const { enterAttendantMode } = useAppModeContext();
  return (
    <WizardHeaderIcon
      testID={TEST_IDS.WizardHeaderRightClose_IconButton_Modal}
      name="close"
      accessibilityLabel="Close"
      onPress={() =>
        confirm({
          message: 'Are you sure you want to cancel the transaction?',
          onConfirm: enterAttendantMode,
        })
      }
    />
  );
}

function CloseWizard() {
  const { handleNavOnClose } = useWashCompleteCustomerApp();
  return (
    <WizardHeaderIcon
      testID={TEST_IDS.WizardHeaderRightClose_IconButton_Confirm}
      name="close"
      accessibilityLabel="Close"
      onPress={handleNavOnClose}
    />
  );
}
