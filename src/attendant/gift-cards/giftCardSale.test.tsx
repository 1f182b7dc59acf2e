import { inCustomerApp } from '@test/inCustomerApp';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { EGiftCardPurchaseType } from '@/common';
import {
  type CashEligibleCheckoutProps,
  type Counter,
  CounterContext,
  type CounterReceiptProps,
} from '@/features/checkout/counter/CounterContext';
import type { GiftCardPromotion } from '@/features/gift-cards/GiftCardPromotion';
import { GiftCardSaleForTests } from '@/features/gift-cards/GiftCardSaleForTests';
import type { GiftCardPurchaseSelections } from '@/features/gift-cards/purchase/useGiftCardPurchaseSelections';
import { GiftCardReviewPaymentScreenAttendantApp } from './GiftCardReviewPaymentScreenAttendantApp';

const user = userEvent.setup();
const onPurchaseComplete = jest.fn();

/** Staff are given ten cents too much, and give them back. */
const COUNTER = {
  CashEligibleCheckoutWrapper: ({ total, onCashPayment, renderChildContent }: CashEligibleCheckoutProps) =>
    renderChildContent({
      handleCheckout: () => onCashPayment(total + 0.1, 0.1, 301, 7),
      handleCashSelected() {},
      canPayWithCash: true,
    }),
  AttendantModeTextReceiptModal: ({ visible, onCancel }: CounterReceiptProps) =>
    visible && <Text onPress={onCancel}>No receipt</Text>,
};

/** The reader never gets its answer. */
const CARD_COUNTER: Counter = {
  ...COUNTER,
  CashEligibleCheckoutWrapper: ({ onCardPayment, renderChildContent }) =>
    renderChildContent({ handleCheckout: onCardPayment, handleCashSelected() {}, canPayWithCash: false }),
  PayInvoiceWithTerminalBottomSheet: ({ payBy }) => (
    <Text onPress={() => payBy({ by: 'card', collect: () => new Promise(() => {}) })}>Tap</Text>
  ),
};

const RELOAD = {
  purchaseType: EGiftCardPurchaseType.Reload,
  giftAmount: 2000,
  giftCardCode: 'GIFT2500',
  existingGiftCardData: { giftCardId: 1, balanceInCents: 2500 },
};

function review(selections: GiftCardPurchaseSelections, counter: Counter = COUNTER) {
  render(
    <CounterContext value={counter}>
      <GiftCardSaleForTests initialSelections={selections} onPurchaseComplete={onPurchaseComplete}>
        <GiftCardReviewPaymentScreenAttendantApp />
      </GiftCardSaleForTests>
    </CounterContext>,
    { wrapper: inCustomerApp('attendant', { actingFor: 'user-member' }) },
  );
}

test('a card is reloaded for cash, once, also when its answer is lost', async () => {
  review(RELOAD);
  await screen.findByText('$45.00');
  sandbox.loseNext('get-reload');
  await user.press(screen.getByRole('button', { name: 'Purchase' }));
  await pressText('No receipt');
  expect(onPurchaseComplete).toHaveBeenCalledTimes(1);
  expect(sandbox.charges).toMatchObject([{ amount: 2000, method: 'cash' }]);
  expect(sandbox.data.giftCards[0]?.balanceInCents).toBe(4500);
  const { body } = sandbox.requests.find(({ path }) => path.endsWith('pay-invoice-externally')) ?? {};
  expect(body).toMatchObject({ cashData: { cashReceivedCents: 2010, changeReceivedCents: 10 } });
});

test('whoever may have paid in time gets their card, also when the promotion is over by then', async () => {
  const promotion = { ...(sandbox.data.tables.giftCardPromotion?.[0] as unknown as GiftCardPromotion) };
  review({ purchaseType: EGiftCardPurchaseType.Physical, giftCardCode: 'PLASTIC', promotion });
  sandbox.loseNext('pay-invoice-externally');
  sandbox.failAlways('get-invoice-by-id', 500);
  await press('Purchase');
  await screen.findByText(/We could not confirm your payment/);
  await press('Close');
  promotion.effective_to = new Date(Date.now() - 1000).toISOString();
  sandbox.recover();

  await user.press(screen.getByRole('button', { name: 'Purchase' }));
  await screen.findByText('No receipt');
  expect(sandbox.charges).toHaveLength(1);
  expect(sandbox.data.giftCards.at(-1)).toMatchObject({ giftCardCode: 'PLASTIC', balanceInCents: 5000 });
});

test('nobody takes cash for a card that is still being charged', async () => {
  review(RELOAD, CARD_COUNTER);
  await press('Purchase');
  await pressText('Tap');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Purchase' })).toBeDisabled());
});
