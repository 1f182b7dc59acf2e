import { ZudModal } from '@/ui';
import { AccountNotFoundView } from './AccountNotFoundView';
import type { CustomerDetails } from './CustomerDetails';
import { EAccountSearchStatusView } from './EAccountSearchStatusView';
import { MessageSentView } from './MessageSentView';
import { NotifySupportCustomerDetailsView } from './NotifySupportCustomerDetailsView';
import { SearchingForAccountView } from './SearchingForAccountView';

/** What the tenant says in place of the views' own words. */
export interface LiveLookupTexts {
  retryModalHeaderText?: string;
  retryModalBodyText?: string;
  accountNotFoundHeaderText?: string;
  accountNotFoundBodyText?: string;
  accountNotFoundNotifySupportButtonLabel?: string;
  accountNotFoundCancelButtonLabel?: string;
  notifySupportModalHeaderText?: string;
  notifySupportModalSubheaderText?: string;
  notifySupportModalNotifyButtonLabel?: string;
  notifySupportModalCancelButtonLabel?: string;
  ticketSubmittedModalHeaderText?: string;
  ticketSubmittedModalBodyText?: string;
}

interface AccountSearchStatusModalProps extends LiveLookupTexts {
  visible: boolean;
  setVisible: (visible: boolean) => void;
  accountSearchStatus: EAccountSearchStatusView;
  /** Support is being told. */
  notifySupportLoading: boolean;
  /** Runs when the modal is dismissed after support was told. */
  onDismissOnFinalPage?: () => void;
  onPressNotifySupport: () => void;
  onPressNotifySupportCustomerDetailsView?: (customer: CustomerDetails) => void;
}

/** Tells how the search at a site goes, and takes down whom support shall call when it was in vain. */
export function MigrateMemberLiveLookupAccountSearchStatusModal({
  visible,
  setVisible,
  accountSearchStatus,
  onDismissOnFinalPage,
  ...view
}: AccountSearchStatusModalProps) {
  const hide = () => setVisible(false);
  const dismiss = () => {
    hide();
    if (accountSearchStatus === EAccountSearchStatusView.MessageSent) onDismissOnFinalPage?.();
  };

  return (
    <ZudModal
      visible={visible}
      onDismiss={dismiss}
      width="medium"
      padding={6}
      bottomSheetConfig={{ showBottomSheetOnMobile: true, enablePanDownToClose: false }}
      accessibilityLabel="Account search"
    >
      <StatusView {...view} accountSearchStatus={accountSearchStatus} hide={hide} />
    </ZudModal>
  );
}

type StatusViewProps = Omit<AccountSearchStatusModalProps, 'visible' | 'setVisible' | 'onDismissOnFinalPage'> & {
  hide: () => void;
};

function StatusView({ accountSearchStatus, notifySupportLoading, hide, ...view }: StatusViewProps) {
  switch (accountSearchStatus) {
    case EAccountSearchStatusView.SearchingForAccount:
      return <SearchingForAccountView headerText={view.retryModalHeaderText} bodyText={view.retryModalBodyText} />;
    case EAccountSearchStatusView.AccountNotFound:
      return (
        <AccountNotFoundView
          headerText={view.accountNotFoundHeaderText}
          bodyText={view.accountNotFoundBodyText}
          notifySupportButtonLabel={view.accountNotFoundNotifySupportButtonLabel}
          cancelButtonLabel={view.accountNotFoundCancelButtonLabel}
          loading={notifySupportLoading}
          onNotifySupport={view.onPressNotifySupport}
          onCancel={hide}
        />
      );
    case EAccountSearchStatusView.NotifySupportCustomerDetails:
      return (
        <NotifySupportCustomerDetailsView
          headerText={view.notifySupportModalHeaderText}
          subheaderText={view.notifySupportModalSubheaderText}
          notifyButtonLabel={view.notifySupportModalNotifyButtonLabel}
          cancelButtonLabel={view.notifySupportModalCancelButtonLabel}
          loading={notifySupportLoading}
          onNotify={view.onPressNotifySupportCustomerDetailsView}
          onCancel={hide}
        />
      );
    case EAccountSearchStatusView.MessageSent:
      return (
        <MessageSentView
          headerText={view.ticketSubmittedModalHeaderText}
          bodyText={view.ticketSubmittedModalBodyText}
        />
      );
  }
}
