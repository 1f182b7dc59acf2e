import { formatToPhone } from '@/core/phone-formats/formatToPhone';
import type { CancellationSupportData, NeedsAssistanceUser } from './NeedsAssistanceContext';

/** What an e-mail or a text message to support says before its writer has added anything. */
export function writeSupportMessage(
  kind: 'email' | 'text',
  user?: NeedsAssistanceUser,
  cancellation?: CancellationSupportData,
) {
  return [...describeUser(kind, user), ...describeRequest(cancellation)].join('\n');
}

/** The address that opens the mail composer with everything filled in. */
export function createSupportEmailAddress(
  recipient: string,
  { businessName, copyTo, body }: { businessName: string; copyTo: string; body: string },
) {
  const subject = encodeURIComponent(`${businessName} Mobile App: Support Request`);
  // Mail apps want the "@" as it is. Anything else, such as a "+", would end up as something different.
  const copy = encodeURIComponent(copyTo).replaceAll('%40', '@');
  return `mailto:${recipient}?cc=${copy}&subject=${subject}&body=${encodeURIComponent(body)}`;
}

function describeUser(kind: 'email' | 'text', user?: NeedsAssistanceUser) {
  if (!user) return ['Name:  ', 'Email:', 'Phone #: '];
  return [
    `Name: ${user.name ?? ''} `,
    `Email: ${user.email__c ?? ''} `,
    `${kind === 'email' ? 'Phone #' : 'Phone'}: ${formatToPhone(user.phone_number__c)}`,
  ];
}

function describeRequest(cancellation?: CancellationSupportData) {
  if (!cancellation) return ['Support Request:'];

  const request = `Support Request: Membership Cancellation Request - ${cancellation.reason || 'Not specified'}`;
  const comment = cancellation.comments?.trim();
  return comment ? [request, `Additional Comment: ${comment}`] : [request];
}
