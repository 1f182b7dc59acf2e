import { type PropsWithChildren, use, useEffect, useRef, useState } from 'react';
import { EEndpointType } from '@/common';
import {
  AuthContext,
  ErrorUtility,
  environment,
  useApi,
  useAppModeContext,
  useAsync,
  useBrandingContext,
  wait,
} from '@/core';
import { getIsAndroidEmulator } from '@/features/locations/getIsAndroidEmulator';
import { useLocationContext } from '@/features/locations/LocationContext';
import { IntercomPushService } from '@/features/support-chat/IntercomPushService';
import { IntercomService } from '@/features/support-chat/IntercomService';
import { getHighestPermissionLevel } from './getHighestPermissionLevel';
import { type ChatError, IntercomContextProvider } from './IntercomContext';
import { signInToChat, tryTo } from './signInToChat';
import { useChatAttributes } from './useChatAttributes';

const DELAY_MS = 3000;
const PUSH_DELAY_MS = 2000;
const UNREAD_INTERVAL_MS = 3000;

type IntercomProviderProps = PropsWithChildren<{ userEmail?: string | null; userId?: string; userName: string }>;

/** Lets staff chat with support, as themselves, whomever they serve. */
export function IntercomProvider({ userEmail, userId, userName, children }: IntercomProviderProps) {
  const { loggedIn, userPermissions } = use(AuthContext);
  const isAttendantMode = useAppModeContext().appMode === 'Attendant';
  const { info } = useBrandingContext();
  const site = useLocationContext().currentLocation?.internal_name__c ?? 'unknown';
  const { post } = useApi(EEndpointType.Attendant, 'intercom');

  const [isInitialized, setIsInitialized] = useState(false);
  const [unreadCount, setUnreadCount] = useState(0);
  const [error, setError] = useState<ChatError>();
  const isReady = isInitialized && isAttendantMode;
  useChatAttributes(isReady, setError);

  const forget = () => {
    setIsInitialized(false);
    setUnreadCount(0);
  };
  const refreshUnreadCount = async () => setUnreadCount(await readUnreadCount());

  const isRegistering = useRef(false);
  const register = (isCancelled: () => boolean) => {
    isRegistering.current = true;
    forget();
    setError(undefined);
    return signInToChat({
      user: { email: userEmail ?? undefined, userId: userId ?? 'unknown', name: userName },
      attributes: {
        location: site,
        userRole: getHighestPermissionLevel(userPermissions),
        platform: 'mobile-app',
        prefersAiSupport: true,
      },
      associateWithCompany: () => post('associate-intercom-user-with-company'),
      isCancelled,
    })
      .then(isSignedIn => {
        if (isSignedIn) begin(isCancelled);
      })
      .catch(failure => {
        if (isCancelled()) return;
        ErrorUtility.captureError('Intercom: Complete registration failed', {
          extra: { error: failure, userEmail, userId, userName },
        });
        setError({ message: 'Support chat is temporarily unavailable', action: 'registration' });
      })
      .finally(() => {
        isRegistering.current = false;
      });
  };

  const begin = async (isCancelled: () => boolean) => {
    setIsInitialized(true);
    refreshUnreadCount();
    // The menu leads to the chat. Nothing of it may lie over a sale.
    tryTo('disable launcher', async () => {
      await IntercomService.setLauncherVisibility(false);
      await IntercomService.setInAppMessageVisibility(false);
    });
    await wait(PUSH_DELAY_MS);
    if (!isCancelled() && IntercomService.getIsInitialized()) {
      tryTo('initialize push service', IntercomPushService.initialize);
    }
  };

  const isWanted = isAttendantMode && loggedIn && !!userEmail && !!info?.enable_intercom_agent_attendant_mode;
  useAsync(
    async isCancelled => {
      // Two at once would sign each other out.
      const isPossible = isWanted && !isRegistering.current && IntercomService.isDeviceSupported();
      if (!isPossible || getIsAndroidEmulator()) return;
      await wait(DELAY_MS);
      if (!isCancelled()) await register(isCancelled);
    },
    [isWanted, userEmail, userId],
  );

  useEffect(() => () => void signOutOfChat(), []);

  useEffect(() => {
    if (!isReady) return;
    let isOver = false;
    const timer = setInterval(async () => {
      const count = await readUnreadCount();
      if (!isOver) setUnreadCount(count);
    }, UNREAD_INTERVAL_MS);
    return () => {
      isOver = true;
      clearInterval(timer);
    };
  }, [isReady]);

  const present = async () => {
    if (!isInitialized) return;
    try {
      await IntercomService.presentMessageComposer();
    } catch (failure) {
      ErrorUtility.captureError('Intercom: Failed to present messenger from context', { extra: { error: failure } });
      setError({ message: 'Tovrik is temporarily unavailable', action: 'present' });
      throw failure;
    }
  };

  return (
    <IntercomContextProvider
      value={{
        isInitialized,
        isAttendantMode,
        unreadCount,
        present,
        error,
        clearError: () => setError(undefined),
        refreshUnreadCount: async () => {
          if (isReady) await refreshUnreadCount();
        },
        logout: async () => {
          if (!isInitialized) return;
          await IntercomService.safeLogout();
          forget();
        },
        updateUser: async attributes => {
          if (isInitialized) await tryTo('update user', () => IntercomService.updateUser(attributes), { attributes });
        },
        logEvent: async (eventName, metaData) => {
          if (!isInitialized) return;
          const tenant = environment.tenant.getTenantKeyDangerDoNotCacheThisValue() || 'unknown';
          const about = { tenant, location: site, timestamp: new Date().toISOString() };
          await tryTo(`log event '${eventName}'`, () => IntercomService.logEvent(eventName, { ...metaData, ...about }));
        },
        setLauncherVisibility: async visible => {
          if (isReady) await tryTo('set launcher visibility', () => IntercomService.setLauncherVisibility(visible));
        },
      }}
    >
      {children}
    </IntercomContextProvider>
  );
}

const readUnreadCount = () => IntercomService.safeExecute(() => IntercomService.getUnreadConversationCount(), 0);

async function signOutOfChat() {
  IntercomPushService.cleanup();
  if (!IntercomService.getIsInitialized()) return;
  await tryTo('cleanup on mode change', async () => {
    await IntercomService.setInAppMessageVisibility(false);
    await IntercomService.setLauncherVisibility(false);
  });
  await IntercomService.safeLogout();
}
