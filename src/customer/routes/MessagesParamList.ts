import type { Message } from '@/customer/messages/Message';

/** The routes of the inbox over the tabs. */
export type MessagesParamList = {
  Messages: undefined;
  MessageDetail: { subject?: string; messageContentId: Message['messageContentId'] };
};
