import { useStoredCashDrawer } from '@/attendant/counter/drawers/useStoredCashDrawer';
import type { PromotionCost } from '@/common';
import { PrepaidPromotionCard } from '@/features/checkout/prepaid-promotions/PrepaidPromotionCard';
import { PrepaidPromotionCheckoutNew } from '@/features/checkout/prepaid-promotions/PrepaidPromotionCheckoutNew';
import type { PrepaidPromotion } from '@/features/prepaid-promotions/PrepaidPromotion';
import { PurchaseObstacleError } from '@/features/prepaid-promotions/purchase/PurchaseObstacleError';
import { PREPAID_PROMOTION_PURCHASE_ERROR } from '@/features/prepaid-promotions/purchase/purchaseError';
import type { EReceiptType } from '@/features/receipts/EReceiptType';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { useGetDeviceType, useWizardContext, ZudCard, ZudContainer, ZudText } from '@/ui';
import type { useCounterPromotionSale } from './useCounterPromotionSale';

interface PromotionSaleCheckoutProps {
  sale: ReturnType<typeof useCounterPromotionSale>;
  promotion?: PrepaidPromotion;
  /** Who or what gets a part of it. */
  parts: { title: string; unit: [one: string, many: string]; rows: PartRow[] };
  cost?: PromotionCost;
  discountsLabel?: string;
  receiptType: EReceiptType;
  isReceiptOpen: boolean;
  setIsReceiptOpen: (isOpen: boolean) => void;
  /** After the receipt. */
  onDone: () => void;
}

interface PartRow {
  key: string;
  name: string;
  details?: string;
  quantity: number;
}

/** The last step of a sale: what it holds, what it costs, and the payment. */
export function PromotionSaleCheckout({
  sale,
  promotion,
  parts,
  cost,
  discountsLabel,
  receiptType,
  isReceiptOpen,
  setIsReceiptOpen,
  onDone,
}: PromotionSaleCheckoutProps) {
  const { storedCashDrawerId } = useStoredCashDrawer();
  const { isTablet } = useGetDeviceType();
  const { goBack } = useWizardContext();

  const finish = () => {
    setIsReceiptOpen(false);
    onDone();
  };

  if (!sale.invoice && !sale.loadingInvoice) {
    const { error } = sale;
    return (
      <SomethingWentWrongScreen
        customText={error instanceof PurchaseObstacleError ? error.message : PREPAID_PROMOTION_PURCHASE_ERROR}
        retry={sale.refreshInvoice}
        goBack={goBack}
      />
    );
  }
  return (
    <PrepaidPromotionCheckoutNew
      itemsContent={
        <>
          {promotion && <PrepaidPromotionCard promotion={promotion} size={isTablet ? 'md' : 'sm'} />}
          <Parts {...parts} />
        </>
      }
      invoice={sale.invoice}
      loadingInvoice={sale.loadingInvoice}
      isProcessingPayment={sale.isProcessingPayment}
      discount={(cost?.originalPrice ?? 0) - (cost?.discountedPrice ?? 0)}
      discountsLabel={discountsLabel}
      onProcessPayment={sale.processPayment}
      onCashPayment={sale.handleCashPayment}
      onBack={goBack}
      receiptType={receiptType}
      storedCashDrawerId={storedCashDrawerId}
      sendReceiptModalVisible={isReceiptOpen}
      setSendReceiptModalVisible={setIsReceiptOpen}
      onNavigateToHome={finish}
      onCancelSendReceipt={finish}
      appliedGiftCardStates={sale.appliedGiftCardStates}
      handleApplyGiftCardToInvoice={sale.handleApplyGiftCardToInvoice}
      handleRemoveGiftCardFromInvoice={sale.handleRemoveGiftCardFromInvoice}
      setUseWalletBalance={null}
      terminalPaymentCard={sale.terminalPaymentCard}
    />
  );
}

function Parts({ title, unit: [one, many], rows }: PromotionSaleCheckoutProps['parts']) {
  if (!rows.length) return null;
  return (
    <ZudCard padding={4} gap={3}>
      <ZudText.BodyMd fontWeight="bold" color="black" role="heading">
        {`${title} (${rows.length})`}
      </ZudText.BodyMd>
      {rows.map(({ key, name, details, quantity }) => (
        <ZudContainer key={key} flexDirection="row" alignItems="center" justifyContent="space-between" gap={4}>
          <ZudContainer flex={1}>
            <ZudText.BodyMd color="black">{name}</ZudText.BodyMd>
            {!!details && <ZudText.BodySm color="info">{details}</ZudText.BodySm>}
          </ZudContainer>
          <ZudText.BodyMd fontWeight="bold" color="black">
            {`${quantity} ${quantity === 1 ? one : many}`}
          </ZudText.BodyMd>
        </ZudContainer>
      ))}
    </ZudCard>
  );
}
