import { use, useState } from 'react';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { useOnChange } from '@/core';
import { CounterContext, type CounterReceiptProps } from '@/features/checkout/counter/CounterContext';
import { EReceiptType } from '@/features/receipts/EReceiptType';
import { AttendantWizardPullForwardModal } from './AttendantWizardPullForwardModal';
import { useWizardHomeRoute } from './useWizardHomeRoute';

type SoldWash = Pick<
  CounterReceiptProps,
  'paymentCard' | 'isGuestMode' | 'defaultPhoneNumber' | 'licensePlateState' | 'licensePlateNumber'
> & { invoice?: CounterReceiptProps['invoice'] | null };

/** Ends a sale: with its receipt, or where nothing was paid, with a word of thanks. */
export function AfterSaleModal() {
  const { AttendantModeTextReceiptModal } = use(CounterContext);
  const { params, forget } = useWizardHomeRoute();
  const { isGuest, impersonatedUserZudContext } = useUserContextAttendantApp();
  const { customerInfo } = useAttendantWizardContext();
  const { licensePlateState, licensePlateNumber } = useTunnelSessionsContext().selectedTunnelSession?.vehicleData ?? {};
  const [visible, setVisible] = useState(false);
  const [sale, setSale] = useState<SoldWash>({});

  // Before the home screen begins the next sale, with which the customer of this one goes.
  useOnChange(() => {
    if (!params.washCompleteData) return;
    const { invoice, terminalPaymentCard } = params.washCompleteData;
    setSale({
      invoice,
      paymentCard: terminalPaymentCard,
      isGuestMode: isGuest,
      defaultPhoneNumber: isGuest ? customerInfo.phoneNumber : impersonatedUserZudContext?.mobileUser.phone_number__c,
      licensePlateState,
      licensePlateNumber,
    });
    setVisible(true);
  }, [params.washCompleteData]);
  // Not at once: a wizard that opens with this screen doesn't hear yet what becomes of its route.
  useOnChange(() => {
    if (visible) forget('washCompleteData');
  }, [sale]);

  const { invoice, ...receipt } = sale;
  if (!invoice) return <AttendantWizardPullForwardModal visible={visible} setVisible={setVisible} />;
  return (
    <AttendantModeTextReceiptModal
      {...receipt}
      visible={visible}
      setVisible={setVisible}
      invoice={invoice}
      receiptType={EReceiptType.Wash}
      onReceiptSent={() => setVisible(false)}
      onCancel={() => setVisible(false)}
    />
  );
}
