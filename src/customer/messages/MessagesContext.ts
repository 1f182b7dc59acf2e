import { initializeContext } from '@/core';
import type { Message } from '@/customer/routes/Message';

export interface MessagesContextValue {
  /** In the server's order. Missing until they have been loaded. */
  messages?: Message[];
  isLoadingMessages: boolean;
  /** Whether there is nothing to show because it couldn't be loaded. */
  areMessagesMissing: boolean;
  unreadCount: number;
  /** Does nothing while they are being loaded. It never fails. */
  refreshMessages: () => Promise<void>;
  /** It never fails: a message that can't be marked stays unread. */
  readMessage: (messageContentId: Message['messageContentId']) => Promise<void>;
}

export const [MessagesContext, useMessagesContext, MessagesContextProvider] =
  initializeContext<MessagesContextValue>('Messages Context');
