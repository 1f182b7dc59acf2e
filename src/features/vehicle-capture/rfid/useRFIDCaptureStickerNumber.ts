import { EConfigurableText, getAcceptedRfidPatterns } from '@/common';
import { useConfigurableText, useIntegrationContext } from '@/core';
import { useCurrentLocationIntegration } from '@/features/locations/useCurrentLocationIntegration';

/** What a capture of a tag needs to know at the present site. */
export function useRFIDCaptureStickerNumber() {
  const itemName = useConfigurableText()(EConfigurableText.RfidTag, 'RFID Tag');
  const { activeIntegrationsById } = useIntegrationContext();
  const { legacyPosIntegrationId, legacyPosIntegrationKey } = useCurrentLocationIntegration();
  const strategy = legacyPosIntegrationId ? activeIntegrationsById[legacyPosIntegrationId]?.strategy : undefined;

  return {
    itemName,
    legacyPosIntegrationId,
    scanScreenConfig: {
      headerText: `${itemName} Scan`,
      subHeaderText: `Center the ${itemName} barcode in the green box to capture the number`,
    },
    manualEntryScreenConfig: {
      headerText: `Enter ${itemName}`,
      subHeaderText: `Please enter the ${itemName} below`,
    },
    /** What the site takes for the number of a tag. */
    rfidRegexArr: getAcceptedRfidPatterns(legacyPosIntegrationKey ?? undefined, strategy),
  };
}
