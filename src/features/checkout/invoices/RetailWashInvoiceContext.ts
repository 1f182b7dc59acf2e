import type { GiftCardData, StripePromotionCode } from '@/common';
import { initializeContext } from '@/core';
import type { PromoCodeValidationResult } from '@/features/checkout/promo-validation/PromoCodeValidationResult';
import type { AppliedGiftCardState } from './AppliedGiftCardState';
import type { InvoiceHolder } from './InvoiceHolder';
import type { StoredWashState } from './StoredWashState';

/**
 * The invoice of a wash that is being bought, and all that may be done to it. Every operation that changes it fails when
 * the server refuses, or when another change is on its way (`InvoiceBusyError`).
 */
export interface RetailWashInvoice
  extends Pick<
    InvoiceHolder,
    'invoice' | 'modifyInvoice' | 'payBy' | 'payInvoice' | 'useWalletBalance' | 'setUseWalletBalance'
  > {
  /** While the invoice loads or changes. */
  loadingInvoice: boolean;

  storedWashState: StoredWashState;
  setStoredWashState: (state: StoredWashState) => void;
  updateInvoiceForStoredWash: (action: 'add' | 'remove') => Promise<void>;

  /** Nothing while there is no invoice. */
  validatePromoCode: (code: string) => Promise<PromoCodeValidationResult | null>;
  validatingPromoCode: boolean;
  appliedPromoCode: StripePromotionCode | null;
  /** Without a code the applied one is taken off. */
  addOrRemovePromoCode: (promoCode: StripePromotionCode | null, aaaMembershipNumber?: string) => Promise<void>;

  appliedGiftCardStates: AppliedGiftCardState[];
  handleApplyGiftCardToInvoice: (giftCardData: GiftCardData) => Promise<void>;
  handleRemoveGiftCardFromInvoice: (giftCardData: GiftCardData) => Promise<void>;

  /** In cents. */
  updateInvoiceAddTip: (tipAmount: number) => Promise<void>;
  updateInvoiceRemoveTip: () => Promise<void>;
}

export const [RetailWashInvoiceContext, useRetailWashInvoiceContext, RetailWashInvoiceContextProvider] =
  initializeContext<RetailWashInvoice>('Retail Wash Invoice');
