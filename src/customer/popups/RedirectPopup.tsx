import { StyleSheet, View } from 'react-native';
import { EExternalUrlType, EPopupType } from '@/common';
import { DevLogger, openWebBrowserAsync } from '@/core';
import { type RootNavigation, useInAppLink } from '@/customer/links/useInAppLink';
import { useReplaceUrlCustomer } from '@/customer/links/useReplaceUrlCustomer';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import type { Popup } from '@/features/popups/Popup';
import { PopupCover } from '@/features/popups/PopupCover';
import { EkGoToButton, EkModal, EkTitle } from '@/ui';
import { isWebAddress } from './isWebAddress';

interface RedirectPopupProps {
  visible: boolean;
  onClose: () => void;
  rootNav?: RootNavigation;
  popup: Popup;
}

/** Leads to a web page, or to a screen of the app. */
export function RedirectPopup({ visible, onClose, rootNav, popup }: RedirectPopupProps) {
  const { popup_url, external_url_type, inAppRedirect, custom_button_text, description__c, image_url } = popup;
  const replaceUrl = useReplaceUrlCustomer();
  const { internalNav } = useInAppLink();

  const openWebPage = () => {
    if (!isWebAddress(popup_url)) {
      DevLogger.error('No url was provided for popup or url protocol prefix not configured properly');
      return;
    }
    const url = replaceUrl(popup_url);
    if (external_url_type === EExternalUrlType.Embedded) {
      onClose();
      rootNav?.navigate(ERootScreens.WebPage, { title: custom_button_text ?? '', url });
    } else {
      openWebBrowserAsync(url).catch(() => {
        // Reported. The popup stays for another try.
      });
    }
  };

  const openScreen = () => {
    if (!inAppRedirect) {
      DevLogger.error('No redirectScreen was provided for popup');
      return;
    }
    onClose();
    internalNav({ name: inAppRedirect.name ?? '' }, rootNav);
  };

  return (
    <EkModal
      visible={visible}
      onDismiss={onClose}
      onClose={onClose}
      modalStyles={styles.box}
      accessibilityLabel={description__c ?? undefined}
    >
      {image_url ? <PopupCover uri={image_url} /> : null}
      <View style={[styles.content, !image_url && styles.belowCloseButton]}>
        {description__c ? <EkTitle accessibilityRole="header">{description__c}</EkTitle> : null}
        <EkGoToButton onPress={popup.popup_type__c === EPopupType.Url ? openWebPage : openScreen}>
          {custom_button_text || 'Learn More'}
        </EkGoToButton>
      </View>
    </EkModal>
  );
}

const styles = StyleSheet.create({
  box: { padding: 0 },
  content: { padding: 20, gap: 20 },
  belowCloseButton: { paddingTop: 48 },
});
