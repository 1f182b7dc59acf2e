import type { EAcknowledgmentKey } from '@/common';
import type { UserToAdd } from '@/features/account-sharing/adding/UserToAdd';

export type AccountSharingParamList = {
  TermsAndConditions: { key: EAcknowledgmentKey };
  AddUsers: undefined;
  LinkedAccountPayment: { linkedAccountsToAdd: UserToAdd[] };
};
