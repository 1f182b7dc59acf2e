import { useAppModeContext, useBrandingContext } from '@/core';
import { NeedAssistanceButton, type NeedAssistanceButtonProps } from './NeedAssistanceButton';
import { useNeedsAssistanceMethods } from './useNeedsAssistanceMethods';

interface NeedAssistanceComponentProps extends NeedAssistanceButtonProps {
  closeOpenModal?: () => void;
}

/** The button that opens the support menu. Attendants have it only where the tenant wants it. */
export function NeedAssistanceComponent({ closeOpenModal, ...props }: NeedAssistanceComponentProps) {
  const { appMode } = useAppModeContext();
  const { attendantModeConfiguration } = useBrandingContext();
  const { handleOnPress, SupportMenu } = useNeedsAssistanceMethods(closeOpenModal);

  if (appMode === 'Attendant' && !attendantModeConfiguration?.show_need_assistance_button) return null;
  return (
    <>
      <NeedAssistanceButton {...props} onPress={handleOnPress} />
      <SupportMenu />
    </>
  );
}
