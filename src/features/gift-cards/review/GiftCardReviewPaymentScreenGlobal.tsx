import { use } from 'react';
import { EGiftCardPurchaseType, isPaid } from '@/common';
import { CounterContext } from '@/features/checkout/counter/CounterContext';
import { PaidNote } from '@/features/checkout/paying/PaidNote';
import { useStayOncePaid } from '@/features/checkout/paying/useStayOncePaid';
import { useSurchargeFromInvoice } from '@/features/checkout/totals/surcharge';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import {
  ZudActionButtonList,
  ZudFooter,
  ZudLoadingIndicator,
  ZudPage,
  ZudScrollContainer,
  ZudTabletSpacingContainer,
} from '@/ui';
import { GiftCardPurchaseSummaryCard } from './GiftCardPurchaseSummaryCard';
import { GiftCardRecipientSummaryCard } from './GiftCardRecipientSummaryCard';
import { GiftCardSaleEnding, type GiftCardSaleEndingProps } from './GiftCardSaleEnding';
import { useGiftCardReviewPayment } from './useGiftCardReviewPayment';

type GiftCardReviewPaymentScreenProps = Omit<GiftCardSaleEndingProps, 'sale' | 'invoice'> & {
  /** The cash drawer that is taken without asking while it is open. */
  storedCashDrawerId?: number | null;
};

/** The last step of a gift card sale: what is bought, the payment, and what follows. */
export function GiftCardReviewPaymentScreenGlobal({ storedCashDrawerId, ...ending }: GiftCardReviewPaymentScreenProps) {
  const sale = useGiftCardReviewPayment();
  const { invoice, loadingInvoice, paying, purchaseSelections } = sale;
  const { surchargeAmount, surchargePercent } = useSurchargeFromInvoice(invoice);
  const { CashEligibleCheckoutWrapper } = use(CounterContext);
  useStayOncePaid(invoice);

  if (!invoice) {
    return sale.invoiceError ? <SomethingWentWrongScreen retry={sale.refreshInvoice} /> : <ZudLoadingIndicator />;
  }
  const hasPaid = isPaid(invoice);
  const isFinished = sale.isGiftCardCreationComplete || !!sale.giftCardNoEmail;

  return (
    <ZudPage
      footer={{
        children: (
          <ZudFooter>
            <CashEligibleCheckoutWrapper
              total={invoice.amount_due / 100}
              loading={paying || loadingInvoice}
              invoice={invoice}
              onCashPayment={sale.handleCashPayment}
              onCardPayment={sale.processPayment}
              preferredCashDrawerId={storedCashDrawerId}
              renderChildContent={({ handleCheckout }) => (
                <ZudActionButtonList
                  actions={[
                    {
                      // What has failed after the payment is tried again, and nothing is paid.
                      label: hasPaid ? 'Finish Purchase' : 'Purchase',
                      mode: 'principal-action',
                      onPress: hasPaid ? sale.processPayment : handleCheckout,
                      loading: paying,
                      disabled: paying || loadingInvoice || isFinished,
                    },
                    {
                      label: 'Cancel',
                      mode: 'secondary-action-outlined',
                      hide: hasPaid,
                      onPress: sale.onCancel,
                      disabled: paying,
                    },
                  ]}
                />
              )}
            />
          </ZudFooter>
        ),
      }}
    >
      <ZudScrollContainer>
        <ZudTabletSpacingContainer padding={4} gap={4}>
          {purchaseSelections.purchaseType === EGiftCardPurchaseType.Digital && (
            <GiftCardRecipientSummaryCard
              email={purchaseSelections.recipientEmail ?? ''}
              message={purchaseSelections.personalMessage}
            />
          )}
          <GiftCardPurchaseSummaryCard
            value={sale.valueInDollars}
            discount={sale.discountInDollars}
            appliedBalance={hasPaid ? 0 : invoice.amount_due - invoice.total}
            amountDue={hasPaid ? 0 : invoice.amount_due}
            reloadedBalanceInDollars={sale.reloadedBalanceInDollars}
            surchargeAmount={surchargeAmount}
            surchargePercent={surchargePercent}
          />
          {hasPaid && <PaidNote />}
        </ZudTabletSpacingContainer>
      </ZudScrollContainer>
      <GiftCardSaleEnding {...ending} sale={sale} invoice={invoice} />
    </ZudPage>
  );
}
