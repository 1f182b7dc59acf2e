import type { ComponentProps, ReactNode } from 'react';
import { type Invoice, toCents } from '@/common';
import { AddRemoveGiftCardCard } from '@/features/checkout/gift-cards/AddRemoveGiftCardCard';
import type { InvoiceHolder, WalletSwitch } from '@/features/checkout/invoices/InvoiceHolder';
import { DEFAULT_STORED_WASH_STATE, StoredWashStateProvider } from '@/features/checkout/totals/StoredWashStateProvider';
import { TotalCardOld } from '@/features/checkout/totals/TotalCard';
import { useTotalCardData } from '@/features/checkout/totals/useTotalCardData';
import { AddRemoveWalletBalanceCard } from '@/features/checkout/wallet/AddRemoveWalletBalanceCard';
import { WalletStateProvider } from '@/features/checkout/wallet/WalletState';

type GiftCardProps = Pick<
  ComponentProps<typeof AddRemoveGiftCardCard>,
  'appliedGiftCardStates' | 'handleApplyGiftCardToInvoice' | 'handleRemoveGiftCardFromInvoice'
>;

export type PrepaidPromotionCheckoutContentProps = GiftCardProps & {
  /** What is bought. */
  itemsContent: ReactNode;
  invoice: Invoice | null | undefined;
  /** While the invoice loads or changes. */
  loadingInvoice: boolean;
  /** What the promotion saves, in dollars. */
  discount: number;
  discountsLabel?: string;
  /** Without it the wallet stays out of the sale. */
  setUseWalletBalance: InvoiceHolder['setUseWalletBalance'] | null;
  /** The switch as the invoice's holder has it, which takes back what the server refuses. */
  useWalletBalance?: WalletSwitch;
};

/** What is bought, and below it what pays for it, once there is an invoice. */
export function PrepaidPromotionCheckoutContent({
  itemsContent,
  invoice,
  loadingInvoice,
  discount,
  discountsLabel,
  setUseWalletBalance,
  useWalletBalance = WALLET_PAYS,
  ...giftCards
}: PrepaidPromotionCheckoutContentProps) {
  const discounts = toCents(discount);
  const { invoiceAppliedCredits, amountDue } = useTotalCardData(invoice, discounts);
  const change = { invoice, loading: loadingInvoice };

  return (
    <>
      {itemsContent}
      {invoice && (
        <StoredWashStateProvider initial={DEFAULT_STORED_WASH_STATE} set={() => {}}>
          {setUseWalletBalance && (
            <WalletStateProvider initial={useWalletBalance} set={setUseWalletBalance}>
              <AddRemoveWalletBalanceCard
                {...change}
                invoiceAppliedCredits={invoiceAppliedCredits}
                amountDue={amountDue}
              />
            </WalletStateProvider>
          )}
          <AddRemoveGiftCardCard {...change} {...giftCards} />
          <TotalCardOld
            {...change}
            discounts={discounts}
            discountsLabel={discountsLabel}
            appliedGiftCardStates={giftCards.appliedGiftCardStates}
          />
        </StoredWashStateProvider>
      )}
    </>
  );
}

const WALLET_PAYS: WalletSwitch = { useWalletBalance: true };
