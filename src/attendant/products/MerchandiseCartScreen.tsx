import { useRoute } from '@react-navigation/native';
import { use, useState } from 'react';
import { useStoredCashDrawer } from '@/attendant/counter/drawers/useStoredCashDrawer';
import type { AttendantWizardParamList } from '@/attendant/routes/AttendantWizardParamList';
import { EAttendantAppScreen } from '@/attendant/routes/EAttendantAppScreen';
import type { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantAppNavigation } from '@/attendant/routes/useAttendantNavigation';
import { isPaid } from '@/common';
import { CounterContext } from '@/features/checkout/counter/CounterContext';
import { AddRemoveGiftCardCard } from '@/features/checkout/gift-cards/AddRemoveGiftCardCard';
import { PaidNote } from '@/features/checkout/paying/PaidNote';
import { useStayOncePaid } from '@/features/checkout/paying/useStayOncePaid';
import { EReceiptType } from '@/features/receipts/EReceiptType';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import {
  EkLogo,
  useFetchDataDynamic,
  ZudButtonWide,
  ZudContainer,
  ZudFooter,
  ZudLoadingIndicator,
  ZudNoteCard,
  ZudScrollContainer,
  ZudSkeleton,
} from '@/ui';
import type { Merchandise } from './Merchandise';
import { MerchandiseCard } from './MerchandiseCard';
import { MerchandiseTotalCard } from './MerchandiseTotalCard';
import { useMerchandiseSale } from './useMerchandiseSale';

type CartParams = AttendantWizardParamList[EAttendantWizardScreens.MerchandiseCart];

/** What was chosen is paid here. */
export function MerchandiseCartScreen() {
  const { merchandiseQuantityItems = [] }: Partial<CartParams> = useRoute().params ?? {};
  const { CashEligibleCheckoutWrapper, AttendantModeTextReceiptModal } = use(CounterContext);
  const { storedCashDrawerId } = useStoredCashDrawer();
  const navigation = useAttendantAppNavigation();
  const [isReceiptOpen, setIsReceiptOpen] = useState(false);

  const sale = useMerchandiseSale(merchandiseQuantityItems, () => setIsReceiptOpen(true));
  const { invoice, loading } = sale;
  const hasPaid = isPaid(invoice);
  useStayOncePaid(invoice);
  const goHome = () => {
    setIsReceiptOpen(false);
    navigation.navigate(EAttendantAppScreen.Home);
  };

  return (
    <ZudContainer flex={1}>
      <ZudScrollContainer padding={4} gap={4}>
        <ZudContainer alignItems="center">
          <EkLogo height={40} />
        </ZudContainer>
        {hasPaid && <PaidNote />}
        <Products items={merchandiseQuantityItems} />
        {invoice && (
          <>
            <AddRemoveGiftCardCard {...sale} />
            <MerchandiseTotalCard invoice={invoice} appliedGiftCardStates={sale.appliedGiftCardStates} />
          </>
        )}
        {!invoice && (loading ? <ZudLoadingIndicator /> : <SomethingWentWrongScreen retry={sale.refreshInvoice} />)}
      </ZudScrollContainer>
      <CashEligibleCheckoutWrapper
        total={(invoice?.amount_due ?? 0) / 100}
        loading={sale.isProcessingPayment}
        invoice={invoice}
        onCardPayment={sale.processPayment}
        onCashPayment={sale.handleCashPayment}
        preferredCashDrawerId={storedCashDrawerId}
        renderChildContent={({ handleCheckout }) => (
          <ZudFooter>
            <ZudButtonWide
              buttonType="filled"
              colorType="accent"
              size="lg"
              // What has failed after the payment is tried again, and nothing is paid.
              label={hasPaid ? 'Finish Purchase' : 'Checkout'}
              disabled={!invoice || loading || sale.isProcessingPayment}
              loading={sale.isProcessingPayment}
              onPress={hasPaid ? sale.processPayment : handleCheckout}
            />
          </ZudFooter>
        )}
      />
      {invoice && (
        <AttendantModeTextReceiptModal
          visible={isReceiptOpen}
          setVisible={setIsReceiptOpen}
          invoice={invoice}
          receiptType={EReceiptType.Merchandise}
          paymentCard={sale.terminalPaymentCard}
          onReceiptSent={goHome}
          onCancel={goHome}
        />
      )}
    </ZudContainer>
  );
}

function Products({ items }: { items: CartParams['merchandiseQuantityItems'] }) {
  const { data, loading, retry } = useFetchDataDynamic<Merchandise>('merchandise', {
    condition: { left: { column: 'id' }, operator: 'IN', right: items.map(({ id }) => id) },
  });
  if (!data) {
    if (loading) return <ZudSkeleton height={150} />;
    return (
      <ZudNoteCard
        colorType="warning"
        icon="alert"
        body="The products could not be loaded. What they cost stands below."
        callToAction={{ message: 'Try again', action: retry }}
      />
    );
  }

  return data.map(product => (
    <MerchandiseCard
      key={product.id}
      merchandise={product}
      quantity={items.find(({ id }) => id === product.id)?.quantity ?? 0}
    />
  ));
}
