import { ZudActionButtonList } from '@/ui';

interface CurrentWashActionsActionsListProps {
  hasReceipt: boolean;
  loading: boolean;
  onSendReceiptButtonPress: () => void;
  onSendWashCodeButtonPress: () => void;
  onViewWashCodeButtonPress: () => void;
}

export function CurrentWashActionsActionsList({
  hasReceipt,
  loading,
  onSendReceiptButtonPress,
  onSendWashCodeButtonPress,
  onViewWashCodeButtonPress,
}: CurrentWashActionsActionsListProps) {
  return (
    <ZudActionButtonList
      actions={[
        {
          label: hasReceipt ? 'Send Receipt' : 'No Receipt Available',
          mode: 'principal-action',
          iconLeft: 'script-text-outline',
          loading,
          disabled: loading || !hasReceipt,
          onPress: onSendReceiptButtonPress,
        },
        {
          label: 'Send Wash Code',
          mode: 'secondary-action-outlined',
          iconLeft: 'message-reply-text-outline',
          loading,
          disabled: loading,
          onPress: onSendWashCodeButtonPress,
        },
        {
          label: 'View Wash Code',
          mode: 'secondary-action-outlined',
          iconLeft: 'qrcode-scan',
          loading,
          disabled: loading,
          onPress: onViewWashCodeButtonPress,
        },
      ]}
    />
  );
}
