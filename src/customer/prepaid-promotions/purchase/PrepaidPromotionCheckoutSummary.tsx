import { StyleSheet, View } from 'react-native';
import { EConfigurableText, EPrepaidPromotionType, type Invoice, isPaid } from '@/common';
import { useConfigurableText } from '@/core';
import { PaidNote } from '@/features/checkout/paying/PaidNote';
import { DEFAULT_STORED_WASH_STATE, StoredWashStateProvider } from '@/features/checkout/totals/StoredWashStateProvider';
import { TotalCard } from '@/features/checkout/totals/TotalCard';
import { PurchaseObstacleError } from '@/features/prepaid-promotions/purchase/PurchaseObstacleError';
import { PREPAID_PROMOTION_PURCHASE_ERROR } from '@/features/prepaid-promotions/purchase/purchaseError';
import { PrepaidPromotionSummaryCard } from '@/features/prepaid-promotions/recipients/PrepaidPromotionSummaryCard';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { EkBanner, ZudLoadingIndicator } from '@/ui';
import { AddRemoveWalletBalanceCard } from './AddRemoveWalletBalanceCard';
import { EXPIRATION_KEYS } from './expirationKeys';
import { usePrepaidPromotionPurchaseContext } from './PrepaidPromotionPurchaseContext';

/** What is bought, and what it costs. */
export function PrepaidPromotionCheckoutSummary({ invoice }: { invoice: Invoice | null | undefined }) {
  const {
    loading,
    promotionType = EPrepaidPromotionType.Wash,
    promotionPurchaseDetails,
    discount,
    loadingInvoice,
    invoiceError,
    retryInvoice,
  } = usePrepaidPromotionPurchaseContext();
  const text = useConfigurableText();
  const names = {
    [EPrepaidPromotionType.Plan]: text(EConfigurableText.PrepaidPlansName, 'Prepaid Plan'),
    [EPrepaidPromotionType.Wash]: text(EConfigurableText.PrepaidWashesName, 'Prepaid Wash'),
  };

  const hasPaid = !!invoice && isPaid(invoice);
  if (!promotionPurchaseDetails && !hasPaid) {
    // Whoever has moved on may be at a site that doesn't sell it.
    return loading ? <ZudLoadingIndicator size="lg" /> : <SomethingWentWrongScreen />;
  }
  return (
    <View style={styles.summary}>
      <EkBanner style={{ height: 32, alignSelf: 'center' }} />
      {promotionPurchaseDetails && (
        <PrepaidPromotionSummaryCard
          prepaidPromotionDetail={promotionPurchaseDetails.promotion.prepaidPromotionDetail}
          expirationIntervalType={EXPIRATION_KEYS[promotionType]}
        />
      )}
      {hasPaid ? (
        <PaidNote />
      ) : !invoice && !loadingInvoice ? (
        <SomethingWentWrongScreen
          customText={
            invoiceError instanceof PurchaseObstacleError ? invoiceError.message : PREPAID_PROMOTION_PURCHASE_ERROR
          }
          retry={retryInvoice}
        />
      ) : (
        <>
          <AddRemoveWalletBalanceCard />
          <StoredWashStateProvider initial={DEFAULT_STORED_WASH_STATE} set={() => {}}>
            <TotalCard
              invoice={invoice}
              discounts={discount}
              discountsLabel={`${names[promotionType]} Discount`}
              loading={loadingInvoice}
            />
          </StoredWashStateProvider>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { width: '100%', maxWidth: 720, alignSelf: 'center', padding: 16, gap: 16 },
});
