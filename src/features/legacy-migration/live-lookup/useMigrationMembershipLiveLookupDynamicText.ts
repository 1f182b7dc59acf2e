import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import type { LiveLookupTexts } from './MigrateMemberLiveLookupAccountSearchStatusModal';

/** Who searches: staff at the lane, or customers for themselves. */
export type LiveLookupType = 'attendant' | 'user';

/** The tenant's words for those who search. Where they have none, the views have their own. */
export function useMigrationMembershipLiveLookupDynamicText(lookupType: LiveLookupType) {
  const text = useConfigurableText();
  const names = Object.entries({ ...NOTICE_TEXTS, ...TEXTS[lookupType] });
  return Object.fromEntries(names.map(([field, name]) => [field, text(name)])) as Record<TextField, string>;
}

type TextField = keyof LiveLookupTexts | 'tryAgainButtonLabel';

const NOTICE_TEXTS = {
  notifySupportModalHeaderText: EConfigurableText.MigrationSupportNoMembershipFoundAmNotifySupportModalHeader,
  notifySupportModalSubheaderText: EConfigurableText.MigrationSupportNoMembershipFoundAmNotifySupportModalSubHeader,
  notifySupportModalNotifyButtonLabel:
    EConfigurableText.MigrationSupportNoMembershipFoundAmNotifySupportModalNotifyButton,
  notifySupportModalCancelButtonLabel:
    EConfigurableText.MigrationSupportNoMembershipFoundAmNotifySupportModalCancelButton,
};

const TEXTS = {
  attendant: {
    tryAgainButtonLabel: EConfigurableText.MigrationSupportNoMembershipFoundAmTryAgainButton,
    retryModalHeaderText: EConfigurableText.MigrationSupportNoMembershipFoundAmRetryModalHeader,
    retryModalBodyText: EConfigurableText.MigrationSupportNoMembershipFoundAmRetryModalBody,
    accountNotFoundHeaderText: EConfigurableText.MigrationSupportNoMembershipFoundAmAccountNotFoundHeader,
    accountNotFoundBodyText: EConfigurableText.MigrationSupportNoMembershipFoundAmAccountNotFoundBody,
    accountNotFoundCancelButtonLabel: EConfigurableText.MigrationSupportNoMembershipFoundAmAccountNotFoundCancelButton,
    accountNotFoundNotifySupportButtonLabel:
      EConfigurableText.MigrationSupportNoMembershipFoundAmAccountNotFoundNotifySupportButton,
    ticketSubmittedModalHeaderText: EConfigurableText.MigrationSupportNoMembershipFoundAmTicketSubmittedModalHeader,
    ticketSubmittedModalBodyText: EConfigurableText.MigrationSupportNoMembershipFoundAmTicketSubmittedModalBody,
  },
  user: {
    tryAgainButtonLabel: EConfigurableText.MigrationSupportNoMembershipFoundEndUserTryAgainButton,
    retryModalHeaderText: EConfigurableText.MigrationSupportNoMembershipFoundEndUserRetryModalHeader,
    retryModalBodyText: EConfigurableText.MigrationSupportNoMembershipFoundEndUserRetryModalBody,
    accountNotFoundHeaderText: EConfigurableText.MigrationSupportNoMembershipFoundEndUserAccountNotFoundHeader,
    accountNotFoundBodyText: EConfigurableText.MigrationSupportNoMembershipFoundEndUserAccountNotFoundBody,
    accountNotFoundCancelButtonLabel:
      EConfigurableText.MigrationSupportNoMembershipFoundEndUserAccountNotFoundCancelButton,
    accountNotFoundNotifySupportButtonLabel:
      EConfigurableText.MigrationSupportNoMembershipFoundEndUserAccountNotFoundNotifyButton,
    ticketSubmittedModalHeaderText:
      EConfigurableText.MigrationSupportNoMembershipFoundEndUserTicketSubmittedModalHeader,
    ticketSubmittedModalBodyText: EConfigurableText.MigrationSupportNoMembershipFoundEndUserTicketSubmittedModalBody,
  },
} satisfies Record<LiveLookupType, Partial<Record<TextField, EConfigurableText>>>;
