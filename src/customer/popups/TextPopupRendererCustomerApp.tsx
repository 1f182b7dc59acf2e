import type { ReactNode } from 'react';
import { type RootNavigation, useInAppLink } from '@/customer/links/useInAppLink';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { EkTextPopup } from '@/features/popups/EkTextPopup';
import type { TextPage } from '@/features/popups/Popup';
import { isWebAddress } from './isWebAddress';
import { openPayPerWash, openPlanSignUp } from './openPromotion';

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
