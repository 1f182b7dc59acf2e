import { useServed } from '@/attendant/acting-for/ServedContext';
import { EAttendantAppScreen } from '@/attendant/routes/EAttendantAppScreen';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantAppNavigation } from '@/attendant/routes/useAttendantNavigation';
import { EPopupType } from '@/common';
import { EkTextPopup } from '@/features/popups/EkTextPopup';
import type { Popup } from '@/features/popups/Popup';

interface PopupRendererAttendantAppProps {
  popup: Popup;
  removePopup: () => void;
}

/** Staff are shown texts alone. Their buttons lead into the wizard. */
export function PopupRendererAttendantApp({ popup, removePopup }: PopupRendererAttendantAppProps) {
  const navigation = useAttendantAppNavigation();
  const { serveNobody } = useServed();
  const openWizard = (screen: EAttendantWizardScreens.SelectPlan | EAttendantWizardScreens.SelectWash) => {
    serveNobody();
    navigation.navigate(EAttendantAppScreen.AttendantWizard, { screen, params: undefined });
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
