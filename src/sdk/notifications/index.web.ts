import type { PushNotifications } from './PushNotifications';

export type { NotificationData, NotificationPermission } from './PushNotifications';

/**
 * Nothing is pushed to the browser, which serves development and tests. A tap on a notification can be had from its
 * console: `dispatchEvent(new Event('notificationtap'))`.
 */
export const notifications: PushNotifications = {
  showInForeground() {},
  getPermission: async () => ({ granted: true, canAskAgain: false }),
  requestPermission: async () => ({ granted: true, canAskAgain: false }),
  getToken: async () => 'browser',
  dropToken: async () => {},
  createChannel: async () => {},
  onReceived: () => () => {},

  onTapped(listener) {
    const tap = () => {
      isTapped = true;
      listener({});
    };
    window.addEventListener('notificationtap', tap);
    return () => window.removeEventListener('notificationtap', tap);
  },

  isTapWaiting: async () => isTapped,
  async takeTap() {
    const wasTapped = isTapped;
    isTapped = false;
    return wasTapped;
  },
};

let isTapped = false;
