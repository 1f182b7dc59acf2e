import { use } from 'react';
import { View } from 'react-native';
import { PaymentOptions } from '@/attendant/counter/cash/PaymentOptions';
import { useStoredCashDrawer } from '@/attendant/counter/drawers/useStoredCashDrawer';
import { isExteriorSession } from '@/attendant/sessions/sessionKinds';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { formatCurrency, isPaid } from '@/common';
import { CounterContext } from '@/features/checkout/counter/CounterContext';
import { useRetailWashInvoiceContext } from '@/features/checkout/invoices/RetailWashInvoiceContext';
import { useStayOncePaid } from '@/features/checkout/paying/useStayOncePaid';
import { useGetDeviceType, ZudButtonWide } from '@/ui';
import { useFetchCashDrawerByLane } from './useFetchCashDrawerByLane';
import { usePayAtLane } from './usePayAtLane';

/** Takes the money for the wash, by card or in cash, and then gets the wash. */
export function AttendantWizardRetailWashCheckoutButton({ checkoutId }: { checkoutId: number }) {
  const { CashEligibleCheckoutWrapper } = use(CounterContext);
  const { invoice } = useRetailWashInvoiceContext();
  const { isTablet } = useGetDeviceType();
  const { handleCheckout: payByCard, handleCashPayment, isBusy } = usePayAtLane(checkoutId);
  const preferredCashDrawerId = usePreferredDrawerId();
  const total = (invoice?.amount_due ?? 0) / 100;

  useStayOncePaid(invoice);

  // Nobody is to look for a card. What has failed after the payment is tried again, too.
  if (isPaid(invoice) || (isTablet && invoice?.amount_due === 0)) {
    return (
      <View style={{ width: '100%', maxWidth: 600, alignSelf: 'center' }}>
        <ZudButtonWide label="Get Wash" loading={isBusy} disabled={isBusy} onPress={payByCard} />
      </View>
    );
  }
  return (
    <CashEligibleCheckoutWrapper
      total={total}
      loading={isBusy}
      invoice={invoice}
      onCardPayment={payByCard}
      onCashPayment={handleCashPayment}
      preferredCashDrawerId={preferredCashDrawerId}
      renderChildContent={({ handleCheckout, handleCashSelected, canPayWithCash }) =>
        isTablet ? (
          <PaymentOptions
            total={total}
            loading={isBusy}
            showCashOption={canPayWithCash}
            handleCashSelected={handleCashSelected}
            handleCheckout={payByCard}
          />
        ) : (
          <ZudButtonWide
            label={`Checkout · ${formatCurrency(total)}`}
            loading={isBusy}
            disabled={isBusy}
            onPress={handleCheckout}
          />
        )
      }
    />
  );
}

/** That of the car's lane, else the one that the tablet uses. */
function usePreferredDrawerId() {
  const { selectedTunnelSession: session } = useTunnelSessionsContext();
  const { laneId, interiorLaneId } = session?.sessionData ?? {};
  const { cashDrawer } = useFetchCashDrawerByLane(isExteriorSession(session) ? laneId : interiorLaneId);
  const { storedCashDrawer } = useStoredCashDrawer();
  return (cashDrawer ?? storedCashDrawer)?.id;
}
