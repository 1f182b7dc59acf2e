import type { PushNotifications } from './PushNotifications';

export type { NotificationData, NotificationPermission } from './PushNotifications';

/** Nothing is pushed to the browser, which serves development and tests. */
export const notifications: PushNotifications = {
  showInForeground() {},
  getPermission: async () => ({ granted: false, canAskAgain: false }),
  requestPermission: async () => ({ granted: false, canAskAgain: false }),
  getToken: async () => undefined,
  createChannel: async () => {},
  onReceived: () => () => {},
  onTapped: () => () => {},
  takeOpeningTap: () => false,
};
