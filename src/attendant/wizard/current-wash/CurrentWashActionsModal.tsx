import { useState } from 'react';
import { EReceiptType } from '@/features/receipts/EReceiptType';
import { TextReceipt } from '@/features/receipts/TextReceipt';
import { ZudModal } from '@/ui';
import { CurrentWashActionsActionsList } from './CurrentWashActionsActionsList';
import { CurrentWashActionsSendWashCode } from './CurrentWashActionsSendWashCode';
import { CurrentWashActionsViewWashCode } from './CurrentWashActionsViewWashCode';
import type { CurrentWashActivity } from './CurrentWashActivity';

enum ECurrentWashActionsView {
  ActionList = 0,
  SendReceipt = 1,
  SendWashCode = 2,
  ViewWashCode = 3,
}

const { ActionList, SendReceipt, SendWashCode, ViewWashCode } = ECurrentWashActionsView;

interface CurrentWashActionsModalProps {
  visible: boolean;
  loading: boolean;
  receiptUrl?: string;
  mobileUserActivity?: CurrentWashActivity;
  defaultPhoneNumber?: string;
  onClose: () => void;
}

/** Texts receipt and code of the current wash to the customer, or shows them the code. It always opens at the choice. */
export function CurrentWashActionsModal({
  visible,
  loading,
  receiptUrl,
  mobileUserActivity,
  defaultPhoneNumber,
  onClose,
}: CurrentWashActionsModalProps) {
  const [view, setView] = useState(ActionList);
  const close = () => {
    onClose();
    setView(ActionList);
  };

  return (
    <ZudModal
      visible={visible}
      onDismiss={close}
      width="large"
      header={{
        titleText: TITLES[view],
        onClose: close,
        onGoBack: view === ActionList ? undefined : () => setView(ActionList),
      }}
      padding={4}
      bodyKey={view}
    >
      {view === ActionList && (
        <CurrentWashActionsActionsList
          hasReceipt={!!receiptUrl}
          loading={loading}
          onSendReceiptButtonPress={() => setView(SendReceipt)}
          onSendWashCodeButtonPress={() => setView(SendWashCode)}
          onViewWashCodeButtonPress={() => setView(ViewWashCode)}
        />
      )}
      {view === SendReceipt && (
        <TextReceipt
          receiptType={EReceiptType.Wash}
          receiptUrl={receiptUrl}
          defaultPhoneNumber={defaultPhoneNumber}
          onReceiptSent={close}
        />
      )}
      {view === SendWashCode && (
        <CurrentWashActionsSendWashCode
          defaultPhoneNumber={defaultPhoneNumber}
          mobileUserActivity={mobileUserActivity}
          onCodeSent={close}
        />
      )}
      {view === ViewWashCode && <CurrentWashActionsViewWashCode mobileUserActivity={mobileUserActivity} />}
    </ZudModal>
  );
}

const TITLES = {
  [ActionList]: 'Current Wash Actions',
  [SendReceipt]: 'Send Receipt',
  [SendWashCode]: 'Send Wash Code',
  [ViewWashCode]: 'View Wash Code',
} satisfies Record<ECurrentWashActionsView, string>;
