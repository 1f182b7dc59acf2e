import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
import type { PushNotifications } from './PushNotifications';

export type { NotificationData, NotificationPermission } from './PushNotifications';

let isOpeningTapTaken = false;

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
  requestPermission: async () => readPermission(await Notifications.requestPermissionsAsync()),

  async getToken() {
    const { data } = await Notifications.getDevicePushTokenAsync();
    return typeof data === 'string' ? data : undefined;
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

  takeOpeningTap() {
    const wasTapped = !isOpeningTapTaken && Notifications.getLastNotificationResponse() !== null;
    isOpeningTapTaken = true;
    return wasTapped;
  },
};

function readPermission({ granted, canAskAgain, ios }: Notifications.NotificationPermissionsStatus) {
  const { AUTHORIZED, PROVISIONAL } = Notifications.IosAuthorizationStatus;
  return { granted: granted || ios?.status === AUTHORIZED || ios?.status === PROVISIONAL, canAskAgain };
}
