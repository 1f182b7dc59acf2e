import { useEffect, useState } from 'react';
import type { PaymentSheetError, PaymentSheetSettings, PreparedPaymentSheet } from './PaymentSheet';
import type { PaymentsRootProps } from './PaymentsRootProps';
import { StandInSheet, type StandInSheetProps } from './StandInSheet';

export type * from './PaymentSheet';
export type { PaymentsRootProps } from './PaymentsRootProps';

let show: ((sheet: StandInSheetProps | undefined) => void) | undefined;

export function PaymentsRoot({ children }: PaymentsRootProps) {
  const [sheet, setSheet] = useState<StandInSheetProps>();

  useEffect(() => {
    show = setSheet;
    return () => {
      show = undefined;
    };
  }, []);

  return (
    <>
      {children}
      {sheet && <StandInSheet {...sheet} />}
    </>
  );
}

/** The sandbox's client secret is the address under which the payment can be read and paid. */
export async function preparePaymentSheet({
  clientSecret,
  merchantDisplayName,
}: PaymentSheetSettings): Promise<PreparedPaymentSheet> {
  const address = 'payment' in clientSecret ? clientSecret.payment : clientSecret.setup;
  const payment = await readPayment(address).catch(() => undefined);
  if (!payment?.isOpen) return { error: { code: 'Failed', message: 'There is nothing to pay.' } };

  return {
    present: () =>
      new Promise(resolve => {
        const close = (error?: PaymentSheetError) => {
          show?.(undefined);
          resolve(error);
        };
        if (show) show({ merchant: merchantDisplayName, amount: payment.amount, address, onClose: close });
        else close({ code: 'Failed', message: 'There is no PaymentsRoot to show the sheet.' });
      }),
  };
}

export const isCardSaved = async (clientSecret: string) => !(await readPayment(clientSecret)).isOpen;

/** The browser's sheet knows nobody. */
export async function forgetPaymentCustomer() {}

/** `amount` is in cents, and missing where a card is only saved. */
async function readPayment(address: string): Promise<{ amount?: number; isOpen: boolean }> {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`The payment provider answered ${answer.status}`);
  return answer.json();
}
