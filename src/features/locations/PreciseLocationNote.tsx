import { openAppSettings } from '@/sdk/app-settings';
import { ZudNoteCard } from '@/ui';

/** As both phone systems call it. */
export const TURN_ON_PRECISE_LOCATION =
  'Turn on precise location in the settings, so that the app knows where you are.';

/** For users who are at no site because the app may know their neighbourhood alone. */
export const PreciseLocationNote = () => (
  <ZudNoteCard
    colorType="warning"
    icon="map-marker"
    body={TURN_ON_PRECISE_LOCATION}
    callToAction={{ message: 'Open Settings', action: openAppSettings }}
  />
);
