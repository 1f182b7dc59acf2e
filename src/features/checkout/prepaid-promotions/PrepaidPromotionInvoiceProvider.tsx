import type { PropsWithChildren } from 'react';
import type { GiftCardData, Invoice } from '@/common';
import { initializeContext } from '@/core';
import { useInvoiceGiftCards } from '@/features/checkout/adjustments/useInvoiceGiftCards';
import type { AppliedGiftCardState } from '@/features/checkout/invoices/AppliedGiftCardState';
import type { InvoiceHolder } from '@/features/checkout/invoices/InvoiceHolder';
import { useInvoice } from '@/features/checkout/invoices/useInvoice';

export interface PrepaidPromotionInvoice
  extends Pick<
    InvoiceHolder,
    'invoice' | 'modifyInvoice' | 'payBy' | 'payInvoice' | 'useWalletBalance' | 'setUseWalletBalance'
  > {
  /** While the invoice loads or changes. */
  loadingInvoice: boolean;
  appliedGiftCardStates: AppliedGiftCardState[];
  handleApplyGiftCardToInvoice: (giftCardData: GiftCardData) => Promise<void>;
  handleRemoveGiftCardFromInvoice: (giftCardData: GiftCardData) => Promise<void>;
}

export const [
  PrepaidPromotionInvoiceContext,
  usePrepaidPromotionInvoiceContext,
  PrepaidPromotionInvoiceContextProvider,
] = initializeContext<PrepaidPromotionInvoice>('Prepaid Promotion Invoice');

type PrepaidPromotionInvoiceProps = PropsWithChildren<{ getInvoice: () => Promise<Invoice | null | undefined> }>;

/** Holds the invoice of washes or plans that are sold in advance, and what the customer puts on it. */
export function PrepaidPromotionInvoiceProvider({ getInvoice, children }: PrepaidPromotionInvoiceProps) {
  const { invoice, loading, modifyInvoice, payBy, payInvoice, useWalletBalance, setUseWalletBalance } =
    useInvoice(getInvoice);
  const giftCards = useInvoiceGiftCards({ invoice, modifyInvoice });

  return (
    <PrepaidPromotionInvoiceContextProvider
      value={{
        invoice,
        loadingInvoice: loading,
        modifyInvoice,
        payBy,
        payInvoice,
        useWalletBalance,
        setUseWalletBalance,
        ...giftCards,
      }}
    >
      {children}
    </PrepaidPromotionInvoiceContextProvider>
  );
}
