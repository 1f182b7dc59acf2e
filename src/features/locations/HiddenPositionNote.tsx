import { openAppSettings } from '@/sdk/app-settings';
import { ZudNoteCard } from '@/ui';
import type { HiddenPosition } from './hiddenPosition';

/** What to change. The switches are called as both phone systems call them. */
export const HIDDEN_POSITION_TEXTS = {
  off: 'Location is switched off on this device. Turn it on, so that the app knows where you are.',
  refused: 'Allow the app your location in the settings, so that it knows where you are.',
  approximate: 'Turn on precise location in the settings, so that the app knows where you are.',
} satisfies Record<HiddenPosition, string>;

/** For users who may well be at a site: the app can't tell. */
export const HiddenPositionNote = ({ reason }: { reason: HiddenPosition }) => (
  <ZudNoteCard
    colorType="warning"
    icon="map-marker"
    body={HIDDEN_POSITION_TEXTS[reason]}
    // The device's own switch isn't among the settings of the app.
    callToAction={reason === 'off' ? undefined : { message: 'Open Settings', action: openAppSettings }}
  />
);
