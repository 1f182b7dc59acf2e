import type { Message } from '@/customer/routes/Message';
import { createDeals } from './deals';
import { inDays } from './inDays';

export type SandboxMessage = Message & { userId: string };

/** The member has read the oldest one. */
export function createMessages(): SandboxMessage[] {
  const deal = createDeals().find(({ id }) => id === 'deal-3');
  return [
    message(3, 0, 'Coffee is on us', 'While your car is washed', {
      body: '<br><p>The <b>Bright Bean</b> has a small one for you.</p>',
      imageUrl: 'sandbox://images/site/3.svg',
      deal: deal && { ...deal, active__c: true, link_action_label__c: 'Get the Code' },
    }),
    message(2, -3, 'Winter hours', 'From Monday on', { body: '<p>All our washes open at 8 am.</p>' }),
    message(1, -40, 'Welcome to Dunbrisk', null, { body: '<p>Good to have you!</p>', readDate: inDays(-39) }),
  ];
}

function message(id: number, day: number, subject: string, subTitle: string | null, more: Partial<Message>) {
  return {
    userId: 'user-member',
    messageContentId: id,
    messageData: { messageId: 100 + id },
    subject,
    subTitle,
    sentDate: inDays(day),
    readDate: null,
    ...more,
  };
}
