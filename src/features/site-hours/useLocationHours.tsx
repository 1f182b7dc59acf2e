import { EBrandingImage, EConfigurableText } from '@/common';
import { useConfigurableText, useFetchDataByKey, useModal, useOnChange } from '@/core';
import type { Site } from '@/features/locations/Site';
import { RwModalImage } from '@/features/wash-checkout/RwModalImage';
import { isOpenAt } from './isOpenAt';
import { useSiteHoursApi } from './useSiteHoursApi';

/** For sites that give no washes outside their opening hours. All others count as open. */
export function useLocationHours(site?: Site | null) {
  const { getSiteHours } = useSiteHoursApi();
  const { confirm, close, showError } = useModal();
  const text = useConfigurableText();

  const siteId = (site?.prevent_wash_redemption_when_closed && site.external_id__c) || null;
  const { data: locationHours, loading, error } = useFetchDataByKey(siteId, getSiteHours, { followsAccount: false });

  useOnChange(() => {
    if (error) showError('Error fetching location open hours. Please try again.');
  }, [error]);

  return {
    isLocationOpen: !loading && (!locationHours || isOpenAt(new Date(), locationHours)),
    locationHours,
    loadingLocationHours: loading,

    showLocationClosedModal(onClose?: () => unknown) {
      if (loading) return;
      confirm({
        content: <RwModalImage image={EBrandingImage.RemoteWashLocationClosed} />,
        message: text(EConfigurableText.RemoteWashLocationClosedModalMessage, 'This site is closed at the moment.'),
        showCancel: false,
        confirmText: 'Close',
        autoCloseOnConfirm: false,
        onConfirm() {
          close();
          onClose?.();
        },
      });
    },
  };
}
