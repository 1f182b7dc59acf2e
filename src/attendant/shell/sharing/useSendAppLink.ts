import { useState } from 'react';
import { EConfigurableText } from '@/common';
import { useBrandingContext, useConfigurableText, useTwilioApi } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useClosestLocation } from '@/features/locations/useClosestLocation';

/** Texts customers where they find the app. */
export function useSendAppLink() {
  const { post } = useTwilioApi();
  const { closestLocation, loadingLocation } = useClosestLocation();
  const { userLatitude, userLongitude } = useLocationContext();
  const message = useMessage();
  const [linkSending, setLinkSending] = useState(false);

  const sendAppLink = async (phoneNumber: string) => {
    setLinkSending(true);
    await post('send-app-link-message', {
      phoneNumber,
      message,
      closestLocation,
      closest_location_external_id: closestLocation?.external_id__c,
      latitude: userLatitude,
      longitude: userLongitude,
      loadingLocation,
    }).finally(() => setLinkSending(false));
  };

  return { linkSending, sendAppLink };
}

function useMessage() {
  const { info } = useBrandingContext();
  const template = useConfigurableText()(EConfigurableText.ShareAppText);
  const link = info?.onelink_url ?? '';
  if (!template) return `Click below to download the ${info?.name || 'ZUD'} Mobile App: ${link}`;

  return template.replace('[BusinessName]', () => info?.name || 'our carwash').replace('[OneLinkUrl]', () => link);
}
