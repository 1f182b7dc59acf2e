import { use, useRef, useState } from 'react';
import { ApiContext, DevLogger } from '@/core';
import { useTerminalApi } from '@/features/checkout/paying/captured/useTerminalApi';
import type { CardReaderHandle } from '@/sdk/card-reader';
import { ReaderPayments } from './ReaderPayments';
import { useProcessStripeTerminalPayment } from './useProcessStripeTerminalPayment';
import { waitForCard } from './waitForCard';

/** What is done with the customer's card on the reader. */
export function useStripeTerminalFunctionality(reader: CardReaderHandle) {
  const [payments] = useState(() => new ReaderPayments());
  const { getTerminalSetupIntent } = useTerminalApi();
  const processStripeTerminalPayment = useProcessStripeTerminalPayment(reader, payments);
  const { userKey } = use(ApiContext);
  // The customer whose card may have been saved though nobody said so. With another secret it would be saved twice.
  const unanswered = useRef<{ userKey?: string; secret: string }>(undefined);

  const saveCard = async () => {
    // The reader must not wait for a card when the sheet has gone: the next customer's would be saved for this one.
    const isCanceled = payments.watchForCancel();
    const earlier = unanswered.current?.userKey === userKey ? unanswered.current : undefined;
    const { secret } = earlier ?? (await getTerminalSetupIntent()) ?? {};
    const { setupIntent } = secret ? await reader.retrieveSetupIntent(secret) : {};
    if (!secret || !setupIntent || isCanceled()) return false;
    if (setupIntent.status === 'succeeded') {
      unanswered.current = undefined;
      return true;
    }
    const { error } = await waitForCard(() => reader.collectSetupIntentPaymentMethod(setupIntent), isCanceled);
    if (error || isCanceled()) return false;
    unanswered.current = { userKey, secret };
    const confirmed = await reader.confirmSetupIntent(setupIntent);
    const isSaved = confirmed.setupIntent?.status === 'succeeded';
    if (isSaved) unanswered.current = undefined;
    return isSaved;
  };

  return {
    processStripeTerminalPayment,

    /** Tells whether the customer's card was saved. It never fails. */
    addCustomerCard: () =>
      saveCard().catch(error => {
        DevLogger.log(error);
        return false;
      }),

    /** Ends the reading of a card, and waits until it has ended. A card that is being charged is waited for. */
    cancelReadCard: () => payments.cancel(reader),
  };
}
