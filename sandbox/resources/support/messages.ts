import { found } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';

export const messages: Resource = [
  post('user/messages/get-all-user-messages', {}, ({ data, user }) =>
    data.messages.filter(({ userId }) => userId === user.external_id__c).map(({ userId: _, ...message }) => message),
  ),

  post('user/messages/read-message', { messageId: 'number' }, ({ data, user, body }) => {
    const message = data.messages.find(
      ({ userId, messageData }) => userId === user.external_id__c && messageData.messageId === body.messageId,
    );
    found(message, 'NOT_FOUND', 'There is no such message.').readDate = new Date().toISOString();
  }),
];
