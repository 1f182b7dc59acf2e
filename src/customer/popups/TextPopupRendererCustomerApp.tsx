import type { ReactNode } from 'react';
import { type RootNavigation, useInAppLink } from '@/features/links/useInAppLink';
import { ERootScreens } from '@/features/navigation/ERootScreens';
import { EkTextPopup } from '@/features/popups/EkTextPopup';
import { isWebAddress } from '@/features/popups/isWebAddress';
import { openPayPerWash, openPlanSignUp } from '@/features/popups/openPromotion';
import type { TextPage } from '@/features/popups/Popup';

interface TextPopupRendererCustomerAppProps {
  visible: boolean;
  onClose: () => void;
  rootNav?: RootNavigation;
  popupPages?: TextPage[] | null;
  /** Below the text of a popup of one page. */
  children?: ReactNode;
}

/** A text popup whose buttons lead to the screens of the customer app. */
export function TextPopupRendererCustomerApp({ rootNav, onClose, ...popup }: TextPopupRendererCustomerAppProps) {
  const { internalNav } = useInAppLink();

  return (
    <EkTextPopup
      {...popup}
      onClose={onClose}
      navToSignUp={code => openPlanSignUp(rootNav, code) && onClose()}
      navToPayPerWash={code => openPayPerWash(rootNav, code) && onClose()}
      navToExternalUrl={(url, title, reportError) => {
        if (!isWebAddress(url)) {
          reportError('Url or url protocol prefix not configured properly');
          return;
        }
        rootNav?.navigate(ERootScreens.WebPage, { title, url });
        onClose();
      }}
      navToInternalLink={name => {
        internalNav({ name }, rootNav);
        onClose();
      }}
    />
  );
}
