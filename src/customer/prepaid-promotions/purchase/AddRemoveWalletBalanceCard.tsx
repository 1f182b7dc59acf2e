import { AddRemoveWalletBalanceButton } from '@/features/checkout/wallet/AddRemoveWalletBalanceButton';
import { useWalletContext } from '@/features/wallet/WalletContext';
import { ZudContainer, ZudLoadingIndicator } from '@/ui';
import { usePrepaidPromotionPurchaseContext } from './PrepaidPromotionPurchaseContext';

/** Lets the customer choose whether the wallet pays. It stays while that makes another invoice. */
export function AddRemoveWalletBalanceCard() {
  const { invoice, loadingInvoice, totalCardData } = usePrepaidPromotionPurchaseContext();
  const { canManageWallet, creditAvailable } = useWalletContext();
  const { amountDue, invoiceAppliedCredits } = totalCardData;

  if (!canManageWallet || !creditAvailable) return null;
  if (loadingInvoice) return <ZudLoadingIndicator size="sm" />;
  if (!invoice || (amountDue <= 0 && invoiceAppliedCredits >= 0)) return null;
  return (
    <ZudContainer borderWidth={1} borderColor="borderGray" backgroundColor="white" paddingHorizontal={4}>
      <AddRemoveWalletBalanceButton
        appliedCredits={invoiceAppliedCredits}
        amountDue={invoice.amount_due}
        invoiceStatus={invoice.status ?? null}
      />
    </ZudContainer>
  );
}
