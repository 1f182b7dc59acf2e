import type { Message } from './Message';

/** The routes of the inbox over the tabs. */
export type MessagesParamList = {
  Messages: undefined;
  MessageDetail: { subject?: string; messageContentId: Message['messageContentId'] };
};
