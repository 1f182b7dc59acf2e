import { post, type Resource } from './Resource';

export const messages: Resource = [
  post('user/messages/get-all-user-messages', {}, ({ data, user }) =>
    data.messages.filter(({ userId }) => userId === user.external_id__c).map(({ userId: _, ...message }) => message),
  ),
];
