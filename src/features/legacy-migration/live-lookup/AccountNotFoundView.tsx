import { TEST_IDS } from '@/core';
import { ZudActionButtonList, ZudContainer, ZudDivider } from '@/ui';
import { COLLECT_CUSTOMER_INFORMATION } from './COLLECT_CUSTOMER_INFORMATION';
import { LiveLookupMessage } from './LiveLookupMessage';

interface AccountNotFoundViewProps {
  headerText?: string;
  bodyText?: string;
  notifySupportButtonLabel?: string;
  cancelButtonLabel?: string;
  loading: boolean;
  onNotifySupport: () => void;
  onCancel: () => void;
}

export function AccountNotFoundView({
  headerText,
  bodyText,
  notifySupportButtonLabel,
  cancelButtonLabel,
  loading,
  onNotifySupport,
  onCancel,
}: AccountNotFoundViewProps) {
  return (
    <ZudContainer gap={4}>
      <ZudContainer testID={TEST_IDS.LiveLookupAccountNotFoundModalAccountNotFoundView_ZudContainer_Message}>
        <LiveLookupMessage header={headerText || 'Account Not Found'} body={bodyText || COLLECT_CUSTOMER_INFORMATION} />
      </ZudContainer>
      <ZudDivider />
      <ZudContainer testID={TEST_IDS.LiveLookupAccountNotFoundModalAccountNotFoundView_ZudContainer_Buttons}>
        <ZudActionButtonList
          accessibilityLabel="Live lookup support actions"
          actions={[
            {
              label: notifySupportButtonLabel || 'Notify Support',
              mode: 'principal-action',
              loading,
              disabled: loading,
              onPress: onNotifySupport,
            },
            {
              label: cancelButtonLabel || 'Cancel Transaction',
              mode: 'secondary-action-outlined',
              disabled: loading,
              onPress: onCancel,
            },
          ]}
        />
      </ZudContainer>
    </ZudContainer>
  );
}
