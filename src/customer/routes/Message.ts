import type { Deal } from '@/features/deals/Deal';

/** What the operator has sent to the customer. */
export interface Message {
  /** The same for all who got it. */
  messageContentId: string | number;
  /** The customer's own copy, which the server wants back as it is. */
  messageData: { messageId: string | number };
  subject?: string | null;
  subTitle?: string | null;
  /** HTML. */
  body?: string | null;
  imageUrl?: string | null;
  sentDate: string;
  /** Missing while they haven't read it. */
  readDate?: string | null;
  deal?: (Deal & { active__c?: boolean | null }) | null;
}
