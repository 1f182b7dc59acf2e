import { useState } from 'react';
import { EEndpointType } from '@/common';
import { useApi, useFetchDataByKey } from '@/core';
import type { Message } from '@/customer/routes/Message';
import { useUserContext } from '@/customer/user/UserContext';
import { useOneAtATime } from '@/ui';
import type { MessagesContextValue } from './MessagesContext';

/** The customer's inbox. It is the same on all their accounts. */
export function useUserMessages(): MessagesContextValue {
  const { post } = useApi(EEndpointType.User, 'messages');
  const userId = useUserContext().currentMobileUser.external_id__c;
  const { data, loading, isError, retry } = useFetchDataByKey(userId, () => post<Message[]>('get-all-user-messages'), {
    followsAccount: false,
  });
  const refresh = useOneAtATime();
  // Beside the list: one that was asked for before doesn't know of them.
  const [readDates, setReadDates] = useState<Record<MessageId, string>>({});

  const messages = data?.map(message => ({
    ...message,
    readDate: message.readDate ?? readDates[message.messageData.messageId],
  }));

  const refreshMessages = async () => {
    if (!loading) await refresh.run(retry);
  };

  return {
    messages,
    isLoadingMessages: loading,
    areMessagesMissing: isError && !data,
    unreadCount: messages?.filter(({ readDate }) => !readDate).length ?? 0,
    refreshMessages,
    async readMessage(messageContentId) {
      const isNamed = (message: Message) => message.messageContentId === messageContentId;
      if (!data?.some(isNamed)) return refreshMessages();

      // The same message may have been sent twice.
      const unread = messages?.filter(message => isNamed(message) && !message.readDate) ?? [];
      const markRead = async ({ messageData }: Message) => {
        await post('read-message', messageData);
        setReadDates(dates => ({ ...dates, [messageData.messageId]: new Date().toISOString() }));
      };
      await Promise.all(unread.map(markRead)).catch(refreshMessages);
    },
  };
}

type MessageId = Message['messageData']['messageId'];
