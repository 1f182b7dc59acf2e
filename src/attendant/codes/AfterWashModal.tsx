import { use } from 'react';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import type { AttendantCodeParams } from '@/attendant/routes/AttendantWizardParamList';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { AttendantWizardPullForwardModal } from '@/attendant/wizard/home/AttendantWizardPullForwardModal';
import { CounterContext } from '@/features/checkout/counter/CounterContext';
import { EReceiptType } from '@/features/receipts/EReceiptType';
import { useCodeScreenContext } from '@/features/wash-codes/code-screen/CodeScreenContext';

type AfterWashModalProps = Pick<AttendantCodeParams, 'invoice' | 'terminalPaymentCard'> & {
  visible: boolean;
  setVisible: (visible: boolean) => void;
};

/** Lies over a new code: the receipt of a wash that was paid, else a word of thanks. */
export function AfterWashModal({ invoice, terminalPaymentCard, visible, setVisible }: AfterWashModalProps) {
  const { AttendantModeTextReceiptModal } = use(CounterContext);
  const { isGuest, impersonatedUserZudContext } = useUserContextAttendantApp();
  const { customerInfo } = useAttendantWizardContext();
  const { setPhoneNumber } = useCodeScreenContext();
  const close = () => setVisible(false);

  if (!invoice) return <AttendantWizardPullForwardModal visible={visible} setVisible={setVisible} />;
  return (
    <AttendantModeTextReceiptModal
      visible={visible}
      setVisible={setVisible}
      invoice={invoice}
      receiptType={EReceiptType.Wash}
      paymentCard={terminalPaymentCard}
      defaultPhoneNumber={isGuest ? customerInfo.phoneNumber : impersonatedUserZudContext?.mobileUser.phone_number__c}
      setPhoneNumber={phone => setPhoneNumber(phone.replaceAll('-', ''))}
      onReceiptSent={close}
      onCancel={close}
    />
  );
}
