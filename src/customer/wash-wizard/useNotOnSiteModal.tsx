import { EBrandingImage, EConfigurableText } from '@/common';
import { useConfigurableText, useModal } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { HIDDEN_POSITION_TEXTS } from '@/features/locations/HiddenPositionNote';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useOpenMapsToNavigate } from '@/features/locations/useOpenMapsToNavigate';
import { RwModalImage } from '@/features/wash-checkout/RwModalImage';
import { openAppSettings } from '@/sdk/app-settings';

/** For customers who want to redeem a wash away from any site. The way there leads to its site, or to any that they pick. */
export function useNotOnSiteModal(opensMapsOfSite: boolean) {
  const { confirm, inform } = useModal();
  const { locations, hiddenPosition } = useLocationContext();
  const { openMapsToNavigate } = useOpenMapsToNavigate();
  const navigation = useRootNavigation();
  const text = useConfigurableText();

  const showTheWay = (siteId: string) =>
    opensMapsOfSite
      ? openMapsToNavigate(locations.find(({ external_id__c }) => external_id__c === siteId))
      : navigation.navigate(ERootScreens.LocationsRoot, {
          screen: 'Initial',
          params: { openInMapsAppOnSelect: true },
        });

  return (siteId: string | null | undefined, retry: () => unknown) => {
    if (hiddenPosition) {
      const message = HIDDEN_POSITION_TEXTS[hiddenPosition];
      if (hiddenPosition === 'off') inform({ bodyText: message });
      else confirm({ message, confirmText: 'Open Settings', onConfirm: openAppSettings });
      return;
    }
    confirm({
      content: <RwModalImage image={EBrandingImage.RemoteWashNotAtLocation} />,
      message: text(EConfigurableText.RemoteWashNotOnSiteModalMessage, 'You are not at one of our sites yet.'),
      showCancel: false,
      showCloseIcon: true,
      confirmText: 'Retry',
      autoCloseOnConfirm: false,
      onConfirm() {
        inform({
          titleText: 'Your wash waits for you',
          bodyText: 'You get its code as soon as you are at one of our sites.',
        });
        retry();
      },
      denyText: text(EConfigurableText.RemoteWashGetDirectionsButton, 'Get Directions'),
      onDeny: () => siteId && showTheWay(siteId),
    });
  };
}
