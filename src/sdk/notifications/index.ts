import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
import { tapsBeforeReload, type WaitingTaps } from '@/sdk/incoming-links/tapsBeforeReload';
import { askInTurn } from '@/sdk/permissions/askInTurn';
import type { PushNotifications } from './PushNotifications';

export type { NotificationData, NotificationPermission } from './PushNotifications';

export const notifications: PushNotifications = {
  showInForeground() {
    Notifications.setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: false,
        shouldSetBadge: false,
      }),
    });
  },

  getPermission: async () => readPermission(await Notifications.getPermissionsAsync()),
  requestPermission: async () => readPermission(await askInTurn(Notifications.requestPermissionsAsync)),

  async getToken() {
    // Android would still give the one that is about to go.
    await Promise.allSettled([dropping]);
    const { data } = await Notifications.getDevicePushTokenAsync();
    return typeof data === 'string' ? data : undefined;
  },

  dropToken() {
    dropping = Notifications.unregisterForNotificationsAsync();
    return dropping;
  },

  async createChannel() {
    if (Platform.OS !== 'android') return;
    await Notifications.setNotificationChannelAsync('default', {
      name: 'default',
      importance: Notifications.AndroidImportance.MAX,
      vibrationPattern: [0, 250, 250, 250],
      lightColor: '#FF231F7C',
    });
  },

  onReceived(listener) {
    const subscription = Notifications.addNotificationReceivedListener(({ request }) =>
      listener(request.content.data ?? {}),
    );
    return () => subscription.remove();
  },

  onTapped(listener) {
    const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) =>
      listener(notification.request.content.data ?? {}),
    );
    return () => subscription.remove();
  },

  async isTapWaiting() {
    return isWaiting(await readKept());
  },

  async takeTap() {
    const kept = await readKept();
    if (!isWaiting(kept)) return false;
    if (kept) kept.message = false;
    Notifications.clearLastNotificationResponse();
    return true;
  },
};

let dropping: Promise<void> | undefined;

/** What the system tells counts also while the storage fails. */
const readKept = () => tapsBeforeReload.read().catch(() => undefined);

const isWaiting = (kept?: WaitingTaps) => !!kept?.message || Notifications.getLastNotificationResponse() !== null;

function readPermission({ granted, canAskAgain, ios }: Notifications.NotificationPermissionsStatus) {
  const { AUTHORIZED, PROVISIONAL } = Notifications.IosAuthorizationStatus;
  return { granted: granted || ios?.status === AUTHORIZED || ios?.status === PROVISIONAL, canAskAgain };
}
