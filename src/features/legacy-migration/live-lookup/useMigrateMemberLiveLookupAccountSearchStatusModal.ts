import { useState } from 'react';
import { EAccountSearchStatusView } from './EAccountSearchStatusView';

export function useMigrateMemberLiveLookupAccountSearchStatusModal() {
  const [accountSearchStatus, setStatus] = useState(EAccountSearchStatusView.SearchingForAccount);

  return {
    accountSearchStatus,
    showSearchingForAccountView: () => setStatus(EAccountSearchStatusView.SearchingForAccount),
    showAccountNotFoundView: () => setStatus(EAccountSearchStatusView.AccountNotFound),
    showNotifySupportCustomerDetailsView: () => setStatus(EAccountSearchStatusView.NotifySupportCustomerDetails),
    showMessageSentView: () => setStatus(EAccountSearchStatusView.MessageSent),
  };
}
