import { initializeContext } from '@/core';
import type { MetaData, UserAttributes } from '@/sdk/support-chat';

/** What staff are told when the chat doesn't do what they want, and what it was doing. */
export interface ChatError {
  message: string;
  action: 'registration' | 'permissions' | 'pos' | 'location' | 'present';
}

interface IntercomContextValue {
  /** Whether the staff member is signed in to the chat. Without that nothing else does anything. */
  isInitialized: boolean;
  isAttendantMode: boolean;
  unreadCount: number;
  refreshUnreadCount: () => Promise<void>;
  /** Opens the chat. Fails when it can't be opened, and has said so already. */
  present: () => Promise<void>;
  logout: () => Promise<void>;
  updateUser: (attributes: UserAttributes) => Promise<void>;
  logEvent: (eventName: string, metaData?: MetaData) => Promise<void>;
  setLauncherVisibility: (visible: boolean) => Promise<void>;
  error?: ChatError;
  clearError: () => void;
}

export const [IntercomContext, useIntercom, IntercomContextProvider] =
  initializeContext<IntercomContextValue>('Intercom Context');
