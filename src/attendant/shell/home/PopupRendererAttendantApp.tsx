import { useServed } from '@/attendant/acting-for/ServedContext';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { EPopupType } from '@/common';
import { EkTextPopup } from '@/features/popups/EkTextPopup';
import type { Popup } from '@/features/popups/Popup';

interface PopupRendererAttendantAppProps {
  popup: Popup;
  removePopup: () => void;
}

/** Staff are shown texts alone. Their buttons lead into the wizard. */
export function PopupRendererAttendantApp({ popup, removePopup }: PopupRendererAttendantAppProps) {
  const openInWizard = useOpenInWizard();
  const { serveNobody } = useServed();
  const openWizard = (screen: EAttendantWizardScreens.SelectPlan | EAttendantWizardScreens.SelectWash) => {
    serveNobody();
    openInWizard(screen);
  };

  if (popup.popup_type__c !== EPopupType.PageBuilder) return null;
  return (
    <EkTextPopup
      visible
      onClose={removePopup}
      popupPages={popup.popupPages}
      navToSignUp={() => openWizard(EAttendantWizardScreens.SelectPlan)}
      navToPayPerWash={() => openWizard(EAttendantWizardScreens.SelectWash)}
    />
  );
}
