import type { Invoice } from '@/common';
import { type StripeSubscription, useFetchDataByKey } from '@/core';
import type { UserToAdd } from '@/features/account-sharing/adding/UserToAdd';
import { useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';
import type { ProductPrice } from '@/features/products/Product';

interface AddedUsers {
  linkedAccountsToAdd: UserToAdd[];
  selectedSubscription: StripeSubscription | null | undefined;
  selectedVehicle: { id: number } | null | undefined;
  memberPrice: ProductPrice | undefined;
}

export interface InvoicePreview {
  loading: boolean;
  invoice: Invoice | null;
  /** Below 0 for wallet credit that is used up, above 0 for a debt that is added. In cents. */
  appliedCredits: number;
  /** From when on the users are charged, in seconds since the epoch. Missing where the server has no say in it. */
  prorationDate?: number;
}

/** What is due at once for people who are added to a membership. */
export function useAccountSharingInvoiceGlobal({
  linkedAccountsToAdd: { length: quantity },
  selectedSubscription,
  selectedVehicle,
  memberPrice,
}: AddedUsers) {
  const { previewSubscriptionInvoice } = useInvoiceEndpoints();

  const { data, loading, retry } = useFetchDataByKey(
    memberPrice && selectedSubscription ? [selectedSubscription.id, memberPrice.id, quantity].join() : null,
    async () => ({
      invoice: await previewSubscriptionInvoice({
        addPriceData: { id: memberPrice?.id ?? 0, quantity },
        vehicleId: selectedVehicle?.id,
        prorationBehavior: 'always_invoice',
      }),
    }),
  );
  const invoice = data?.invoice ?? null;

  return {
    preview: {
      loading,
      invoice,
      appliedCredits: (invoice?.starting_balance ?? 0) - (invoice?.ending_balance ?? 0),
      prorationDate: invoice?.subscription_proration_date || undefined,
    } satisfies InvoicePreview,
    /** The server has none, or couldn't be asked. */
    noInvoice: !loading && !invoice,
    refreshPreview: () => retry(),
  };
}
