import { TEST_IDS, useAppModeContext, useBrandingContext } from '@/core';
import { ZudButton } from '@/ui';
import { useNeedsAssistanceMethods } from './useNeedsAssistanceMethods';

interface NeedAssistanceComponentProps {
  children?: string;
  closeOpenModal?: () => void;
  testID?: string;
}

/** The button that opens the support menu. Attendants have it only where the tenant wants it. */
export function NeedAssistanceComponent({
  children = 'Need Assistance?',
  closeOpenModal,
  testID = TEST_IDS.NeedAssistance_EkButton,
}: NeedAssistanceComponentProps) {
  const { appMode } = useAppModeContext();
  const { attendantModeConfiguration } = useBrandingContext();
  const { handleOnPress, supportMenu } = useNeedsAssistanceMethods(closeOpenModal);

  if (appMode === 'Attendant' && !attendantModeConfiguration?.show_need_assistance_button) return null;
  return (
    <>
      <ZudButton
        testID={testID}
        buttonType="text"
        colorType="primary"
        size="sm"
        fullWidth
        label={children}
        onPress={handleOnPress}
      />
      {supportMenu}
    </>
  );
}
