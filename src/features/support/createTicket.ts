import { formatToPhone, type NeedsAssistanceUser } from '@/core';
import type { PicklistValue } from '@/ui';

export interface TicketInput {
  subject: string;
  message: string;
  /** What the person needs help with. */
  option?: Pick<PicklistValue, 'key' | 'value'>;
  requester?: Partial<NeedsAssistanceUser>;
  /** What the tenant has written for all tickets. */
  texts: { subjectPrefix: string; footer: string };
}

/** The ticket as the help desk takes it. */
export function createTicket({ subject, message, option, requester, texts }: TicketInput) {
  return {
    subject: `${texts.subjectPrefix}${subject}`,
    comment: { body: `${message}\n${fillFooter(texts.footer, option, requester)}` },
    tags: option?.key ? [option.key] : undefined,
    requester: { name: toTitleCase(requester?.name ?? ''), email: requester?.email__c ?? '' },
  };
}

function fillFooter(footer: string, option: TicketInput['option'], requester: TicketInput['requester']) {
  return footer
    .replaceAll('[PhoneNumber]', () => formatToPhone(requester?.phone_number__c))
    .replaceAll('[NeedsAssistanceOption]', () => option?.value ?? '')
    .replaceAll('\\n', '\n');
}

function toTitleCase(name: string) {
  return name.toLowerCase().replace(/(^|\s)\S/g, start => start.toUpperCase());
}
