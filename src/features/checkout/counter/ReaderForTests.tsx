import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { finalizeInvoice, findInvoice, payInvoice } from '@sandbox/billing/invoices';
import { sandbox } from '@test/sandbox';
import { Text } from 'react-native';
import { EPaymentSheetStatus } from '@/features/payment-methods/EPaymentSheetStatus';
import type { ReaderPaymentProps } from './CounterContext';

/** A card reader that takes the member's card at a touch. */
export function ReaderForTests({ handlePaymentWithReader, payBy }: ReaderPaymentProps) {
  const pay = async () => {
    const payment = await payBy({
      by: 'card',
      async collect({ id }, hold) {
        const sale = findInvoice(sandbox.data, 'user-member', id);
        finalizeInvoice(sandbox.data, sale);
        payInvoice(sandbox.data, sale, { card: VISA });
        hold(describeInvoice(sandbox.data, sale));
        return EPaymentSheetStatus.Paid;
      },
    });
    handlePaymentWithReader({ ...payment, paymentIntentId: 'pi_1', paymentCard: VISA });
  };
  const refuse = () => handlePaymentWithReader({ status: EPaymentSheetStatus.Error, code: 'card_declined' });
  return (
    <>
      <Text onPress={pay}>Tap</Text>
      <Text onPress={refuse}>A card that is refused</Text>
    </>
  );
}

export const VISA = { brand: 'visa', last4: '4242' };
