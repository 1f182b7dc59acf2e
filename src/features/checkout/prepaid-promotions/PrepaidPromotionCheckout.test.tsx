import { renderWithTheme } from '@test/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { EProductCategory, type Invoice } from '@/common';
import { type Counter, CounterContext } from '@/features/checkout/counter/CounterContext';
import { PrepaidPromotionCheckout } from './PrepaidPromotionCheckout';

const INVOICE: Invoice = {
  id: 'in_1',
  status: 'draft',
  lines: {
    data: [
      { amount: 1500, metadata: { Type: EProductCategory.PrepaidWashPromotion } },
      { amount: 45, metadata: { Type: EProductCategory.Surcharge, surcharge_percent: '3' } },
    ],
  },
  subtotal: 1545,
  tax: 90,
  total: 1635,
  amount_due: 1635,
};

type Props = ComponentProps<typeof PrepaidPromotionCheckout>;

const checkout = (props: Partial<Props>) => (
  <PrepaidPromotionCheckout
    promotion={{ prepaidPromotionDetail: { name: 'Ten washes' } }}
    discount={0}
    isTablet
    invoice={INVOICE}
    loadingInvoice={false}
    isProcessingPayment={false}
    onProcessPayment={() => {}}
    onCashPayment={() => {}}
    onBack={() => {}}
    sendReceiptModalVisible={false}
    setSendReceiptModalVisible={() => {}}
    onNavigateToHome={() => {}}
    onCancelSendReceipt={() => {}}
    receiptType={0}
    {...props}
  />
);

const readTexts = () => screen.getAllByText(/./).map(text => text.props.children);

test.each<[string, Partial<Props>, string[]]>([
  [
    'a saving, a surcharge and tax',
    { discount: 2.29 },
    ['$17.29', '($2.29)', 'Credit Card Surcharge (3%)', '$0.45', 'Taxes', '$0.90', '$16.35'],
  ],
  ['neither surcharge nor tax', { showSurchargeAndTax: false }, ['$16.35', '($0.00)', '$16.35']],
  [
    'a discount of its own',
    { invoice: { ...INVOICE, tax: 0, total: 1245, amount_due: 1245, total_discount_amounts: [{ amount: 300 }] } },
    ['$15.00', '($3.00)', 'Credit Card Surcharge (3%)', '$0.45', '$12.45'],
  ],
])('the details of a promotion with %s add up', (_, props, details) => {
  renderWithTheme(checkout(props));
  const [subTotal, discount, ...rest] = details;
  const total = rest.pop();
  expect(readTexts()).toEqual([
    'Ten washes',
    ...['Sub-Total', subTotal, 'Total Discount', discount, ...rest],
    ...['Total', total, 'Amount Due', total, 'Back', 'Purchase'],
  ]);
});

test('away from the counter, "Purchase" starts the payment by card, once, and no receipt is offered', () => {
  const onProcessPayment = jest.fn();
  const onCancelSendReceipt = jest.fn();
  const { rerender } = renderWithTheme(checkout({ onProcessPayment }));
  fireEvent.press(screen.getByRole('button', { name: 'Purchase' }));

  rerender(checkout({ onProcessPayment, isProcessingPayment: true }));
  fireEvent.press(screen.getByRole('button', { name: 'Purchase' }));
  expect(onProcessPayment).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', { name: 'Back' })).toBeDisabled();

  rerender(checkout({ onCancelSendReceipt, sendReceiptModalVisible: true }));
  expect(onCancelSendReceipt).toHaveBeenCalledTimes(1);
});

const COUNTER: Counter = {
  CashEligibleCheckoutWrapper: ({ total, onCashPayment, renderChildContent }) =>
    renderChildContent({
      handleCheckout: () => onCashPayment(20, 20 - total, 7, 70),
      handleCashSelected() {},
      canPayWithCash: true,
    }),
  AttendantModeTextReceiptModal: ({ visible, onReceiptSent }) =>
    visible && <Text onPress={onReceiptSent}>Send the receipt</Text>,
};

test('the counter decides how is paid, and sends the receipt', () => {
  const onCashPayment = jest.fn();
  const onNavigateToHome = jest.fn();
  renderWithTheme(
    <CounterContext value={COUNTER}>
      {checkout({ onCashPayment, onNavigateToHome, sendReceiptModalVisible: true })}
    </CounterContext>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Purchase' }));
  expect(onCashPayment).toHaveBeenCalledWith(20, expect.closeTo(3.65), 7, 70);
  fireEvent.press(screen.getByText('Send the receipt'));
  expect(onNavigateToHome).toHaveBeenCalledTimes(1);
});

test('what is paid is only finished, and no cash is asked for again', () => {
  const onCashPayment = jest.fn();
  const onProcessPayment = jest.fn();
  renderWithTheme(
    <CounterContext value={COUNTER}>
      {checkout({ invoice: { ...INVOICE, status: 'paid' }, onCashPayment, onProcessPayment })}
    </CounterContext>,
  );
  expect(screen.getByText('Your payment went through')).toBeVisible();
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Finish Purchase' }));
  expect(onProcessPayment).toHaveBeenCalledTimes(1);
  expect(onCashPayment).not.toHaveBeenCalled();
});
