import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { EEndpointType } from '@/common';
import { DevLogger, ErrorUtility, useApi, useAsync, useBrandingContext, useUserImpersonation } from '@/core';
import { useMessagesContext } from '@/customer/messages/MessagesContext';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useUserContext } from '@/customer/user/UserContext';
import { getUserDeviceKeyAsync } from '@/features/notifications/deviceKeys';
import { getPushToken } from '@/features/notifications/getPushToken';
import { IntercomPushService } from '@/features/support-chat/IntercomPushService';
import { appSlug } from '@/sdk/app-information';
import { notifications } from '@/sdk/notifications';

notifications.showInForeground();

/** Tells the platform where to send the user's notifications, and opens the inbox when they tap one. */
export function PushNotificationProvider({ children }: PropsWithChildren) {
  const { post } = useApi(EEndpointType.User, 'expo-push-token');
  const { currentMobileUser } = useUserContext();
  const { impersonatingUserId } = useUserImpersonation();
  // Some tenants have the inbox in their menu instead.
  const hasInboxTab = useBrandingContext().bottomTabMenuOptions.some(({ name }) => name === 'Messages');
  const { refreshMessages } = useMessagesContext();
  const navigation = useRootNavigation();
  const [pushToken, setPushToken] = useState<string>();
  // Staff keep their own notifications, whomever they act for.
  const isOwnSession = impersonatingUserId === undefined;

  useAsync(
    async isDestroyed => {
      if (!isOwnSession) return;
      const [deviceKey, token] = await Promise.all([getUserDeviceKeyAsync(currentMobileUser.email__c), getPushToken()]);
      if (isDestroyed()) return;
      if (!deviceKey) {
        ErrorUtility.captureError('User must have a device key and project name');
        return;
      }

      setPushToken(token);
      const registration = { token: token ?? null, projectName: PROJECT_NAME, deviceKey };
      post('create-or-update-token', registration).catch(DevLogger.error);
      if (token) IntercomPushService.updatePushToken();
    },
    [currentMobileUser.external_id__c],
  );

  const followTap = useEffectEvent(async () => {
    if (!(await notifications.takeTap())) return;
    refreshMessages();
    navigation.navigate(hasInboxTab ? ERootScreens.Root : ERootScreens.MessagesRoot, { screen: 'Messages' });
  });
  useEffect(() => {
    if (!pushToken || !isOwnSession) return;
    followTap();
    return notifications.onTapped(() => followTap());
  }, [pushToken, isOwnSession]);

  return children;
}

/** The app's name at the push service: the owner's account there, and the build's slug. */
const PROJECT_NAME = `@corvalt-expo/${appSlug}`;
