import { use } from 'react';
import { TEST_IDS } from '@/core';
import { EReceiptType } from '@/features/receipts/EReceiptType';
import { useSendReceipt } from '@/features/receipts/useSendReceipt';
import { useCodeScreenContext } from '@/features/wash-codes/code-screen/CodeScreenContext';
import { BottomSheetContext, useAction, ZudButtonWide } from '@/ui';
import type { CodeButtonsProps } from './ButtonDisplayControl';
import { COMPLETION_FAILED, completeAtOnce } from './completion';
import { GuestPhoneNumberSheet } from './GuestPhoneNumberSheet';
import { useUpdateGuestCheckout } from './useUpdateGuestCheckout';
import { WashCompleteButton } from './WashCompleteButton';

type GuestCodeButtonsProps = CodeButtonsProps & { onWashCompleted?: () => unknown };

/** For attendants who serve someone without an account: what the guest takes along goes to their phone. */
export function GuestCodeButtons({
  onPrint = completeAtOnce,
  isSubmitting = false,
  printerMenu,
  onWashCompleted,
}: GuestCodeButtonsProps) {
  const { setContentAndOpenModal } = use(BottomSheetContext);
  const { invoice, userActivityId, loading, isVacuumCode, phoneNumber, messageSending, ...screen } =
    useCodeScreenContext();
  const { receiptSending, sendReceipt } = useSendReceipt(EReceiptType.Wash);
  const { updatingGuestCheckout, updateGuestCheckout } = useUpdateGuestCheckout();
  const complete = useAction(onWashCompleted ?? (() => onPrint(() => screen.onWashComplete(false))), COMPLETION_FAILED);

  const receiptUrl = invoice?.hosted_invoice_url;
  const isBusy = loading || updatingGuestCheckout || receiptSending === true || messageSending === true;

  const askForPhone = (submitButtonLabel: string, send: (phone: string) => unknown) =>
    setContentAndOpenModal(
      <GuestPhoneNumberSheet
        submitButtonLabel={submitButtonLabel}
        defaultValue={phoneNumber}
        onSubmit={phone => {
          // Nobody waits for it, and the request reports its failure.
          if (userActivityId && phone !== phoneNumber) updateGuestCheckout(userActivityId, phone).catch(() => {});
          screen.setPhoneNumber(phone);
          send(phone);
        }}
      />,
    );

  return (
    <>
      <ZudButtonWide
        testID={TEST_IDS.GuestCodeButtons_WideButton_TextCode}
        size="sm"
        label={nameSending(messageSending, 'Text wash code', 'Text wash code again')}
        disabled={isBusy}
        loading={messageSending}
        onPress={() => askForPhone('Text Wash Code', screen.onSendCode)}
      />
      <ZudButtonWide
        testID={TEST_IDS.GuestCodeButtons_WideButton_TextReceipt}
        size="sm"
        label={nameSending(receiptSending, 'Text Receipt', 'Text receipt again')}
        disabled={isBusy || !receiptUrl}
        loading={receiptSending}
        onPress={() => receiptUrl && askForPhone('Text Receipt', phone => sendReceipt(phone, receiptUrl))}
      />
      {printerMenu}
      <WashCompleteButton
        isVacuumCode={isVacuumCode}
        loading={loading || isSubmitting || complete.isBusy}
        disabled={isBusy || isSubmitting || complete.isBusy}
        onWashCompleted={complete.run}
      />
    </>
  );
}

function nameSending(sending: boolean | undefined, first: string, again: string) {
  if (sending === undefined) return first;
  return sending ? 'Sending...' : again;
}
