import type { ReactNode } from 'react';
import { type RootNavigation, useInAppLink } from '@/customer/links/useInAppLink';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { EkTextPopup } from '@/features/popups/EkTextPopup';
import type { TextPage } from '@/features/popups/Popup';
import { isWebAddress } from './isWebAddress';
import { openPayPerWash, openPlanSignUp, reportNoNavigation } from './openPromotion';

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

  /** In this order: after a wash the closed popup leads back to the wash tab, which would close what was opened. */
  const leaveFor = (open: () => unknown) => {
    onClose();
    open();
  };

  return (
    <EkTextPopup
      {...popup}
      onClose={onClose}
      navToSignUp={code => (rootNav ? leaveFor(() => openPlanSignUp(rootNav, code)) : reportNoNavigation())}
      navToPayPerWash={code => (rootNav ? leaveFor(() => openPayPerWash(rootNav, code)) : reportNoNavigation())}
      navToExternalUrl={(url, title, reportError) => {
        if (!isWebAddress(url)) {
          reportError('Url or url protocol prefix not configured properly');
          return;
        }
        leaveFor(() => rootNav?.navigate(ERootScreens.WebPage, { title, url }));
      }}
      navToInternalLink={name => leaveFor(() => internalNav({ name }, rootNav))}
    />
  );
}
