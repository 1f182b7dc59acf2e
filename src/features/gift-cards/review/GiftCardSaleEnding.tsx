import { use, useState } from 'react';
import type { Invoice } from '@/common';
import { CounterContext } from '@/features/checkout/counter/CounterContext';
import { GiftCardHistoryModal } from '@/features/gift-cards/card/GiftCardHistoryModal';
import type { GiftCardRecord } from '@/features/gift-cards/GiftCardRecord';
import { EReceiptType } from '@/features/receipts/EReceiptType';
import { TextReceiptModal } from '@/features/receipts/TextReceiptModal';
import { GiftCardEmailNotSentModal } from './GiftCardEmailNotSentModal';
import { GiftCardSendSuccessModal } from './GiftCardSendSuccessModal';
import type { useGiftCardReviewPayment } from './useGiftCardReviewPayment';

export interface GiftCardSaleEndingProps {
  sale: ReturnType<typeof useGiftCardReviewPayment>;
  invoice: Invoice;
  /** External id of the buyer. */
  currentUserExternalId?: string;
  isAttendantMode?: boolean;
  /** What can be done about a card that wasn't e-mailed. */
  resendEmailConfig: {
    getShowEmailInputField: (giftCard: GiftCardRecord) => boolean;
    getShowResendEmailButton: (giftCard: GiftCardRecord) => boolean;
  };
}

type Step = 'success' | 'receipt' | 'emailNotSent' | 'card' | 'left';

/** What follows the payment, one dialog after the other, until the buyer leaves. */
export function GiftCardSaleEnding({
  sale,
  invoice,
  currentUserExternalId,
  isAttendantMode = false,
  resendEmailConfig,
}: GiftCardSaleEndingProps) {
  const { AttendantModeTextReceiptModal } = use(CounterContext);
  const [chosenStep, setStep] = useState<Step>();
  const [resentCard, setResentCard] = useState<GiftCardRecord>();

  const firstStep = isAttendantMode ? 'receipt' : 'success';
  const step = chosenStep ?? (sale.isGiftCardCreationComplete ? firstStep : sale.giftCardNoEmail && 'emailNotSent');
  const giftCard =
    resentCard ??
    (sale.giftCardNoEmail && { purchased_by_user_external_id: currentUserExternalId, ...sale.giftCardNoEmail });

  const leave = () => {
    setStep('left');
    sale.handleClose();
  };
  const receipt = {
    visible: step === 'receipt',
    // The step says so.
    setVisible() {},
    invoice,
    receiptType: EReceiptType.GiftCard,
    onReceiptSent: leave,
  };

  return (
    <>
      <GiftCardSendSuccessModal
        visible={step === 'success'}
        giftCardAmount={sale.valueInDollars}
        recipientName={sale.purchaseSelections.recipientName || 'the recipient'}
        headerKey={sale.successDynamicTextHeaderKey}
        bodyKey={sale.successDynamicTextBodyKey}
        onClose={leave}
        onSendReceipt={() => setStep('receipt')}
      />
      {isAttendantMode ? (
        <AttendantModeTextReceiptModal {...receipt} paymentCard={sale.terminalPaymentCard} onCancel={leave} />
      ) : (
        <TextReceiptModal
          {...receipt}
          isGuestMode={false}
          submitLabel="Send Receipt"
          cancelLabel="Skip"
          onCancel={() => setStep('success')}
        />
      )}
      {giftCard && (
        <>
          <GiftCardEmailNotSentModal
            visible={step === 'emailNotSent'}
            giftCard={giftCard}
            onDismiss={leave}
            onClickAdjustEmail={() => setStep('card')}
          />
          <GiftCardHistoryModal
            giftCard={step === 'card' ? giftCard : undefined}
            currentUserExternalId={currentUserExternalId}
            resendEmailConfig={{
              showEmailInputField: resendEmailConfig.getShowEmailInputField(giftCard),
              showResendEmailButton: resendEmailConfig.getShowResendEmailButton(giftCard),
            }}
            onClose={leave}
            onSendEmail={(card, isSent) => {
              setResentCard(card);
              if (isSent) setStep('success');
            }}
          />
        </>
      )}
    </>
  );
}
