import { useRoute } from '@react-navigation/native';
import type { AttendantCodeParams } from '@/attendant/routes/AttendantWizardParamList';
import { TEST_IDS } from '@/core';
import { useShowZUDIntegration } from '@/features/locations/useShowZUDIntegration';
import { HeaderButton } from '@/ui';
import { useWashCompleteAttendantApp } from './useWashCompleteAttendantApp';

/** Where the platform's own point of sale runs the site, it knows by itself when the wash is done. */
export function ScannedCodeCloseButton() {
  const { code }: Partial<AttendantCodeParams> = useRoute().params ?? {};
  const { isZUDIntegration } = useShowZUDIntegration();
  const { onWashCompleted, handleNavOnClose } = useWashCompleteAttendantApp(true);
  return (
    <HeaderButton
      testID={TEST_IDS.WashWizardNavigator_IconButton_Close}
      icon="close"
      label="Close"
      onPress={() => (code ? onWashCompleted(code.external_id__c, isZUDIntegration) : handleNavOnClose())}
    />
  );
}
