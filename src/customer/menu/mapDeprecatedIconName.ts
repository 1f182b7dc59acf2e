/** Tenants have chosen icons by names that the icon set has given up since. */
export function mapDeprecatedIconName(name: string) {
  return CURRENT_NAMES.get(name) ?? name;
}

const CURRENT_NAMES = new Map([
  ['google-controller', 'controller'],
  ['google-controller-off', 'controller-off'],
  ['email-send', 'email-arrow-right'],
  ['email-send-outline', 'email-arrow-right-outline'],
  ['email-receive', 'email-arrow-left'],
  ['email-receive-outline', 'email-arrow-left-outline'],
  ['format-textdirection-r-to-l', 'format-pilcrow-arrow-left'],
  ['format-textdirection-l-to-r', 'format-pilcrow-arrow-right'],
  ['globe-light', 'globe-light-outline'],
  ['lecturn', 'lectern'],
  ['mosque', 'mosque-outline'],
  ['receipt', 'receipt-text'],
  ['receipt-outline', 'receipt-text-outline'],
  ['silo', 'silo-outline'],
  ['text-to-speech', 'microphone-message'],
  ['text-to-speech-off', 'microphone-message-off'],
  ['timeline-help', 'timeline-question'],
  ['timeline-help-outline', 'timeline-question-outline'],
  ['vector-point', 'vector-point-select'],
  ['diving-scuba', 'diving-scuba-mask'],
  ['android-messages', 'message-text'],
  ['book-variant-multiple', 'bookmark-box-multiple'],
  ['desktop-mac', 'monitor'],
  ['desktop-mac-dashboard', 'monitor-dashboard'],
  ['tablet-android', 'tablet'],
  ['google-home', 'home'],
]);
