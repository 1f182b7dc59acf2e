import { ScrollView, View } from 'react-native';
import { isPaid } from '@/common';
import { TEST_IDS } from '@/core';
import { AddRemoveGiftCardCard } from '@/features/checkout/gift-cards/AddRemoveGiftCardCard';
import { useRetailWashInvoiceContext } from '@/features/checkout/invoices/RetailWashInvoiceContext';
import { PaidNote } from '@/features/checkout/paying/PaidNote';
import { AddRemoveDiscountsCard } from '@/features/checkout/promo-codes/AddRemoveDiscountsCard';
import { AddRemoveTipCard } from '@/features/checkout/tips/AddRemoveTipCard';
import { StoredWashStateProvider } from '@/features/checkout/totals/StoredWashStateProvider';
import { TotalCardOld } from '@/features/checkout/totals/TotalCard';
import { useTotalCardData } from '@/features/checkout/totals/useTotalCardData';
import { AddRemoveWalletBalanceCard } from '@/features/checkout/wallet/AddRemoveWalletBalanceCard';
import { WalletStateProvider } from '@/features/checkout/wallet/WalletState';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { WashAmountDue } from '@/features/checkout/wash-selection/WashAmountDue';
import type { PurchasedWashes } from '@/features/wash-checkout/getPurchasedWashes';
import { EkBanner, useGetDeviceType } from '@/ui';
import { PayPerWashCards } from './PayPerWashCards';

/** What is bought and what it costs, for the checkout of a wash. Whoever shows it has the button to pay. */
export function RetailCheckout(washes: PurchasedWashes) {
  return (
    <ScrollView
      testID={TEST_IDS.PayPerWashScreen_ScrollView_Ancestor}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ padding: 16 }}
    >
      <RetailCheckoutContent {...washes} />
    </ScrollView>
  );
}

export function RetailCheckoutContent(washes: PurchasedWashes) {
  const { amountDue, isRemoteWash } = useGetWashContext();
  const { height } = useGetDeviceType();

  return (
    <View
      testID={TEST_IDS.PayPerWashScreen_View_Banner}
      style={{ gap: 16, alignSelf: 'center', width: '100%', maxWidth: 600 }}
    >
      <EkBanner testID={TEST_IDS.PayPerWashScreen_EkBanner} style={{ alignSelf: 'center', height: height * 0.1 }} />
      {amountDue && <PayPerWashCards {...washes} amountDue={amountDue} isRemoteWash={isRemoteWash} />}
      <InvoiceCards amountDue={amountDue} />
    </View>
  );
}

/** What the customer can still change about the price, and the price. Once it is paid, that alone counts. */
function InvoiceCards({ amountDue }: { amountDue?: WashAmountDue | null }) {
  const { initialPromoCode, setInitialPromoCode } = useGetWashContext();
  const checkout = useRetailWashInvoiceContext();
  const { invoice, loadingInvoice, appliedGiftCardStates } = checkout;
  const discounts = sumDiscounts(amountDue);
  const totals = useTotalCardData(invoice, discounts);
  const change = { invoice, loading: loadingInvoice };

  if (!invoice) return null;
  if (isPaid(invoice)) return <PaidNote />;
  return (
    <StoredWashStateProvider initial={checkout.storedWashState} set={checkout.setStoredWashState}>
      <WalletStateProvider initial={checkout.useWalletBalance} set={checkout.setUseWalletBalance}>
        <AddRemoveDiscountsCard
          {...change}
          cardData={totals}
          initialPromoCode={initialPromoCode}
          setInitialPromoCode={setInitialPromoCode}
        />
        <AddRemoveWalletBalanceCard
          {...change}
          invoiceAppliedCredits={totals.invoiceAppliedCredits}
          amountDue={totals.amountDue}
        />
        <AddRemoveGiftCardCard
          {...change}
          appliedGiftCardStates={appliedGiftCardStates}
          handleApplyGiftCardToInvoice={checkout.handleApplyGiftCardToInvoice}
          handleRemoveGiftCardFromInvoice={checkout.handleRemoveGiftCardFromInvoice}
        />
        <AddRemoveTipCard
          {...change}
          tipAmount={totals.tipAmount}
          addTipToInvoice={checkout.updateInvoiceAddTip}
          deleteTipFromInvoice={checkout.updateInvoiceRemoveTip}
        />
        <TotalCardOld {...change} discounts={discounts} appliedGiftCardStates={appliedGiftCardStates} />
      </WalletStateProvider>
    </StoredWashStateProvider>
  );
}

/** In cents. */
function sumDiscounts(amountDue?: WashAmountDue | null) {
  const parts = [
    amountDue?.washTypeAmountDue,
    amountDue?.interiorWashTypeAmountDue,
    amountDue?.detailWashTypeAmountDue,
  ];
  return parts.reduce((sum, part) => sum + (part?.discount ?? 0), 0);
}
