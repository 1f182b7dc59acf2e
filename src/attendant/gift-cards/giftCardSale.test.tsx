import { inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { EGiftCardPurchaseType } from '@/common';
import {
  type CashEligibleCheckoutProps,
  CounterContext,
  type CounterReceiptProps,
} from '@/features/checkout/counter/CounterContext';
import { GiftCardSaleForTests } from '@/features/gift-cards/GiftCardSaleForTests';
import { GiftCardReviewPaymentScreenAttendantApp } from './GiftCardReviewPaymentScreenAttendantApp';

const user = userEvent.setup();
const onPurchaseComplete = jest.fn();

/** Staff put $20.10 into the drawer, and give ten cents back. */
const COUNTER = {
  CashEligibleCheckoutWrapper: ({ onCashPayment, renderChildContent }: CashEligibleCheckoutProps) =>
    renderChildContent({
      handleCheckout: () => onCashPayment(20.1, 0.1, 3, 7),
      handleCashSelected() {},
      canPayWithCash: true,
    }),
  AttendantModeTextReceiptModal: ({ visible, onCancel }: CounterReceiptProps) =>
    visible && <Text onPress={onCancel}>No receipt</Text>,
};

const RELOAD = {
  purchaseType: EGiftCardPurchaseType.Reload,
  giftAmount: 2000,
  giftCardCode: 'GIFT2500',
  existingGiftCardData: { giftCardId: 1, balanceInCents: 2500 },
};

test('a card is reloaded for cash, once, also when its answer is lost', async () => {
  render(
    <CounterContext value={COUNTER}>
      <GiftCardSaleForTests initialSelections={RELOAD} onPurchaseComplete={onPurchaseComplete}>
        <GiftCardReviewPaymentScreenAttendantApp />
      </GiftCardSaleForTests>
    </CounterContext>,
    { wrapper: inCustomerApp('attendant', { actingFor: 'user-member' }) },
  );
  await screen.findByText('$45.00');
  sandbox.loseNext('get-reload');
  await user.press(screen.getByRole('button', { name: 'Purchase' }));
  await screen.findByText(/Your payment went through, but/);
  await user.press(screen.getByRole('button', { name: 'Close' }));

  await user.press(screen.getByRole('button', { name: 'Finish Purchase' }));
  await user.press(await screen.findByText('No receipt'));
  expect(onPurchaseComplete).toHaveBeenCalledTimes(1);
  expect(sandbox.charges).toMatchObject([{ amount: 2000, method: 'cash' }]);
  expect(sandbox.data.giftCards[0]?.balanceInCents).toBe(4500);
  const { body } = sandbox.requests.find(({ path }) => path.endsWith('pay-invoice-externally')) ?? {};
  expect(body).toMatchObject({ cashData: { cashReceivedCents: 2010, changeReceivedCents: 10 } });
});
