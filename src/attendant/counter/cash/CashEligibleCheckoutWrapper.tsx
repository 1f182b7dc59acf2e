import { use, useState } from 'react';
import { useGetOpenCashDrawersAtLocation } from '@/attendant/counter/drawers/useGetOpenCashDrawersAtLocation';
import { useOwnedState } from '@/core';
import type { CashEligibleCheckoutProps } from '@/features/checkout/counter/CounterContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import { BottomSheetContext, useOneAtATime, ZudContainer } from '@/ui';
import { PaymentOptions } from './PaymentOptions';
import { PayWithCashModal } from './PayWithCashModal';
import { SelectCashDrawerModal } from './SelectCashDrawerModal';

/** Offers cash beside the card where the site has an open drawer, and can give change. */
export function CashEligibleCheckoutWrapper({
  total,
  loading,
  invoice,
  onCardPayment,
  onCashPayment,
  preferredCashDrawerId,
  renderChildContent,
}: CashEligibleCheckoutProps) {
  const { replaceModalContentIfOpen, closeBottomSheetModal } = use(BottomSheetContext);
  const { accept_cash, accept_coins } = useLocationContext().currentLocation ?? {};
  const { data: openDrawers, reload } = useGetOpenCashDrawersAtLocation();
  const cashDrawers = openDrawers ?? [];
  const { run } = useOneAtATime();
  const [chosenId, setChosenId] = useOwnedState(preferredCashDrawerId, preferredCashDrawerId);
  const [dialog, setDialog] = useState<'drawers' | 'cash'>();

  const cashDrawer = cashDrawers.find(({ id }) => id === chosenId);
  const hasEvenTotal = !!accept_coins || Number.isInteger(total);
  const takesCash = !!accept_cash && hasEvenTotal && total > 0;
  const canPayWithCash = takesCash && cashDrawers.length > 0;

  const handleCashSelected = () => {
    closeBottomSheetModal();
    setDialog(cashDrawer ? 'cash' : 'drawers');
  };

  const checkOut = async () => {
    if (!invoice) return undefined;
    // Whoever has nothing but cash must not be left with the card because the drawers aren't known yet.
    const isAsked = takesCash && !openDrawers;
    const offersCash = isAsked ? (await reload().catch(() => [])).length > 0 : canPayWithCash;
    if (!offersCash) return onCardPayment();
    return replaceModalContentIfOpen(
      <ZudContainer padding={4}>
        <PaymentOptions
          total={total}
          loading={loading}
          showCashOption
          handleCashSelected={handleCashSelected}
          handleCheckout={onCardPayment}
        />
      </ZudContainer>,
    );
  };

  return (
    <>
      {renderChildContent({ handleCheckout: () => run(checkOut), handleCashSelected, canPayWithCash })}
      {dialog === 'drawers' && (
        <SelectCashDrawerModal
          visible
          cashDrawers={cashDrawers}
          onClose={() => setDialog(cashDrawer && 'cash')}
          onSelection={id => {
            setChosenId(id);
            setDialog('cash');
          }}
        />
      )}
      {dialog === 'cash' && cashDrawer && (
        <PayWithCashModal
          visible
          cashDrawer={cashDrawer}
          total={total}
          acceptsCoins={!!accept_coins}
          onClose={() => setDialog(undefined)}
          onSubmit={onCashPayment}
          onChangeCashDrawer={() => setDialog('drawers')}
        />
      )}
    </>
  );
}
