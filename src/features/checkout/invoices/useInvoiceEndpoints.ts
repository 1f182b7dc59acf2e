import { use } from 'react';
import { type ECashPaymentType, ERequestSourceId, type Invoice } from '@/common';
import {
  type ApiOptions,
  type StripeSubscription,
  USE_DEFAULT_ACCOUNT_HEADER,
  useInvoiceApi,
  useWashWizardApi,
} from '@/core';
import { LocationContext } from '@/features/locations/LocationContext';
import type { Site } from '@/features/locations/Site';

/** Everything that the server does with invoices. It alone puts them together and works out their amounts. */
export function useInvoiceEndpoints() {
  const { post } = useInvoiceApi();
  const { post: postToWizard } = useWashWizardApi();
  // Only purchases need to know the site, and they stand below its provider.
  const currentLocation = use(LocationContext)?.currentLocation;

  return {
    getInvoiceById: (invoiceId: string, options?: ApiOptions) =>
      post<Invoice>('get-invoice-by-id', { invoiceId }, options),
    getInvoices: (filter: InvoiceFilter = {}) => post<Invoice[]>('get-invoices', filter),

    // Drafts.
    applyPromoCodeToInvoice: (change: PromoCodeChange) => postToWizard<Invoice>('apply-promo-code-to-invoice', change),
    removePromoCodeFromInvoice: (invoiceID: string) =>
      postToWizard<Invoice>('remove-promo-code-from-invoice', { invoiceID }),
    applyStoredWashToInvoice: (change: StoredWashChange & { invoiceID: string }) =>
      postToWizard<Invoice>('apply-stored-wash-to-invoice', change),
    applyWalletBalanceToInvoice: (change: { invoiceID: string; action: 'add' | 'remove' }) =>
      post<Invoice>('apply-wallet-balance-to-invoice', change),
    /** In cents. */
    applyTipToInvoice: (invoiceID: string, tipAmount: number) =>
      postToWizard<Invoice>('apply-tip-to-invoice', { invoiceID, tipAmount, action: 'add' }),
    removeTipFromInvoice: (invoiceID: string) =>
      postToWizard<Invoice>('apply-tip-to-invoice', { invoiceID, action: 'remove' }),

    // The end of an invoice: paid, or given up.
    /** For the site given, else for the one where the user is. */
    finalizeInvoice: (invoiceId: string, overrideLocation?: Site | null) =>
      post<Invoice>('finalize-invoice', {
        invoiceId,
        locationCode: (overrideLocation ?? currentLocation)?.location_code ?? undefined,
      }),
    payInvoiceExternally: (invoiceId: string, cashData: CashData) =>
      post<Invoice>('pay-invoice-externally', { invoiceId, cashData }),
    getPaymentCardForInvoice: (invoiceId: string) =>
      post<PaymentCard | undefined>('get-payment-card-for-invoice', { invoiceId }),
    deleteDraftInvoice: (invoiceId: string) => post<void>('delete-draft-invoice', { invoiceId }),
    voidInvoice: (invoiceId: string) => post<void>('void-invoice', { invoiceId }),
    cleanupInvoice: (invoiceId: string, options?: ApiOptions) =>
      post<void>('cleanup-invoice', { invoiceId, requestSourceId: ERequestSourceId.App }, options),

    // Memberships.
    async previewNewSubscriptionInvoice(request: NewSubscriptionPreview) {
      return (await post<InvoiceAnswer>('preview-subscription-invoice', request))?.invoice;
    },
    async previewSubscriptionInvoice(request: SubscriptionChangePreview) {
      return (await post<InvoiceAnswer>('preview-existing-subscription-invoice', request))?.invoice;
    },
    async payOpenSubscriptionInvoice(subscriptionId: string) {
      const answer = await post<{ subscription: StripeSubscription }>('pay-open-subscription-invoice', {
        subscriptionId,
      });
      return answer.subscription;
    },
    /** Nothing where none is past due. Staff ask for another user, on that user's default account. */
    getPastDueInvoiceDate: (subscriptionId: string, overrideImpersonateUserId?: string) =>
      post<string | null | undefined>(
        'get-past-due-invoice-date',
        { subscriptionId },
        overrideImpersonateUserId
          ? { overrideImpersonateUserId, overrideAccountIdHeader: USE_DEFAULT_ACCOUNT_HEADER }
          : undefined,
      ),
  };
}

type InvoiceAnswer = { invoice?: Invoice } | undefined;

export interface InvoiceFilter {
  limit?: number;
  status?: string;
}

export interface PromoCodeChange {
  invoiceID: string;
  promoCodeID: string;
  aaaMembershipNumber?: string;
}

export interface StoredWashChange {
  storedWashId: number | string;
  /** The wash type's external id. */
  washTypeId: string;
  action: 'add' | 'remove';
}

export interface CashData {
  type: ECashPaymentType;
  data: { cashDrawerId: number; cashDrawerOpeningEventId?: number };
  cashReceivedCents: number;
  changeReceivedCents: number;
}

export interface PaymentCard {
  brand?: string | null;
  last4: string;
}

/** A price of the platform's and how often it is taken. */
interface PriceData {
  id: number;
  quantity: number;
}

export interface NewSubscriptionPreview {
  addPriceData: PriceData;
  promoCodeId?: string;
  /** When the first bill comes, in milliseconds since the epoch. */
  billingCycleAnchor?: number;
  prorationBehavior: 'always_invoice' | 'none';
  locationId: string;
}

export interface SubscriptionChangePreview {
  vehicleId?: number;
  billingCycleAnchor?: number;
  addPriceData: PriceData;
  removePriceData?: PriceData;
  prorationBehavior: 'always_invoice' | 'none';
}
