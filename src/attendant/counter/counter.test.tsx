import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { createInvoice, finalizeInvoice, payInvoice, type SandboxInvoice } from '@sandbox/billing/invoices';
import { confirmReaderPayment, createReaderPayment, finalizeWithReaderPayment } from '@sandbox/billing/readerPayments';
import { beginDay } from '@sandbox/cash/cashSales';
import { issueCode, type SandboxActivity } from '@sandbox/washes/washCodes';
import { getRoute } from '@test/getRoute';
import { inAttendantApp } from '@test/inAttendantApp';
import { pressTopmost as press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { secureEntries } from '@test/secureEntries';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ScannedCodeScreenAttendantApp } from '@/attendant/codes/ScannedCodeScreenAttendantApp';
import { AttendantModeOverflowMenu } from '@/attendant/shell/menu/AttendantModeOverflowMenu';
import { EProductCategory } from '@/common';
import { navigationRef } from '@/core';
import { EReceiptType } from '@/features/receipts/EReceiptType';
import * as receiptPrinter from '@/sdk/receipt-printer';
import type * as ForTests from '@/sdk/receipt-printer/printersForTests';
import { CashEligibleCheckoutWrapper } from './cash/CashEligibleCheckoutWrapper';
import { cachePrinter, clearCachedPrinter, doubtCachedPrinter } from './printers/cachedPrinter';
import { AttendantModeTextReceiptModal } from './receipts/AttendantModeTextReceiptModal';

const user = userEvent.setup();
const { printImage, printers, searchPrinters } = receiptPrinter as unknown as typeof ForTests;

function sell(amount: number, changes?: Partial<SandboxInvoice>) {
  sandbox.data.billing.taxPercent = 0;
  const invoice = createInvoice(sandbox.data, 'user-member', [
    { type: EProductCategory.Merchandise, label: 'Towel', amount },
  ]);
  finalizeInvoice(sandbox.data, Object.assign(invoice, changes));
  return invoice;
}

describe('cash', () => {
  const onCardPayment = jest.fn();
  const onCashPayment = jest.fn();

  async function checkOut(cents: number) {
    render(
      <CashEligibleCheckoutWrapper
        total={cents / 100}
        loading={false}
        invoice={describeInvoice(sandbox.data, sell(cents))}
        onCardPayment={onCardPayment}
        onCashPayment={onCashPayment}
        renderChildContent={({ handleCheckout, canPayWithCash }) => (
          <Text onPress={handleCheckout}>{canPayWithCash ? 'Cash or card' : 'Card'}</Text>
        )}
      />,
      { wrapper: inAttendantApp('attendant', { serving: 'user-member' }) },
    );
    await screen.findByText(/card/i);
    await waitFor(() =>
      expect(sandbox.requests.some(({ path, status }) => path.endsWith('get-open-cash-drawers') && status)).toBe(true),
    );
  }

  const openDrawers = () => {
    for (const drawer of sandbox.data.cashDrawers) beginDay(sandbox.data, drawer);
  };

  test.each<[string, number, { isClosed?: boolean; accept_cash?: boolean; accept_coins?: boolean }, boolean]>([
    ['a drawer is open', 1200, {}, true],
    ['no drawer is open', 1200, { isClosed: true }, false],
    ['the site takes none', 1200, { accept_cash: false }, false],
    ['the site has no coins for the cents', 1250, {}, false],
    ['the site takes coins', 1250, { accept_coins: true }, true],
  ])('where %s', async (_, cents, { isClosed, ...rules }, isOffered) => {
    if (!isClosed) openDrawers();
    for (const site of sandbox.data.sites) Object.assign(site, rules);
    await checkOut(cents);
    expect(await screen.findByText(isOffered ? 'Cash or card' : 'Card')).toBeTruthy();
  });

  test('cash is offered also where the drawers could not be loaded at first', async () => {
    openDrawers();
    sandbox.failNext('get-open-cash-drawers', 500);
    await checkOut(1200);
    await pressText('Card');
    await screen.findByRole('button', { name: 'Pay with cash' });
    expect(onCardPayment).not.toHaveBeenCalled();
  });

  test('the drawer opens for what the customer hands over, and the change is told', async () => {
    openDrawers();
    await checkOut(1200);
    await pressText('Cash or card');
    sandbox.failNext('open-cash-drawer', 500);
    await press('Pay with cash');
    await pressText('Counter Drawer');
    await user.type(await screen.findByLabelText('Cash Received'), '15.50');
    expect(await screen.findByText('Cash received must be a whole number')).toBeTruthy();
    await user.clear(screen.getByLabelText('Cash Received'));
    await user.type(screen.getByLabelText('Cash Received'), '20');
    await press('Tender Cash');
    expect(await screen.findByText('Error tendering cash, please try again.')).toBeTruthy();
    await press('Close');

    await press('Tender Cash');
    expect(await screen.findByText('$8.00')).toBeTruthy();
    await press('Go back');
    expect(screen.getByLabelText('Cash Received').props.value).toBe('20');
    await press('Tender Cash');
    await press('Complete Purchase');
    expect(onCashPayment.mock.calls).toEqual([[20, 8, expect.any(Number), 7002]]);
    expect(screen.queryByText('Change For Customer')).toBeNull();
  });
});

describe('paper', () => {
  const PRINTER_ENTRY = /star_printer/i;
  const getKnownPrinter = () => [...secureEntries].find(([key]) => PRINTER_ENTRY.test(key))?.[1];
  const onReceiptSent = jest.fn();
  afterEach(() => void printers.splice(1));

  function sellForCash() {
    const invoice = sell(1200);
    payInvoice(sandbox.data, invoice, 'cash').cash = { cashReceivedCents: 2000, changeReceivedCents: 800 };
    return invoice;
  }

  function offerReceipt(invoice = sellForCash()) {
    render(
      <AttendantModeTextReceiptModal
        visible
        setVisible={() => {}}
        invoice={describeInvoice(sandbox.data, invoice)}
        receiptType={EReceiptType.Merchandise}
        onReceiptSent={onReceiptSent}
        onCancel={() => {}}
      />,
      { wrapper: inAttendantApp('attendant', { serving: 'user-member' }) },
    );
  }

  test('a receipt that could not be printed can still be texted, and printed by the next press', async () => {
    offerReceipt();
    printImage.mockRejectedValueOnce(new Error('The printer is off.'));
    await press('Print Receipt');
    expect(await screen.findByText('Something went wrong')).toBeTruthy();
    expect(onReceiptSent).not.toHaveBeenCalled();
    expect(getKnownPrinter()).toBeUndefined();
    await press('Close');

    await press('Print Receipt');
    await waitFor(() => expect(onReceiptSent).toHaveBeenCalledTimes(1));
    expect(screen.getByText('$8.00', { includeHiddenElements: true })).toBeTruthy();
    expect(JSON.parse(getKnownPrinter() ?? '')).toEqual({ identifier: '00:11:62', interfaceType: 'Lan' });
  });

  test('support that staff ask for over a receipt is not covered by it, and the receipt is there afterwards', async () => {
    offerReceipt();
    printImage.mockRejectedValueOnce(new Error('The printer is off.'));
    await press('Print Receipt');
    await pressText(/Need assistance/i);
    await pressText('Support Ticket');
    await waitFor(() => expect(getRoute()[0]).toBe('CreateTicketScreen'));
    await waitFor(() => expect(screen.queryByRole('button', { name: 'Print Receipt' })).toBeNull());
    act(() => navigationRef.goBack());
    expect(await screen.findByRole('button', { name: 'Print Receipt' })).toBeOnTheScreen();
  });

  test('what a gift card alone has paid has a receipt without a card', async () => {
    offerReceipt(sell(1200, { giftCards: sandbox.data.giftCards.slice(0, 1) }));
    await press('Print Receipt');
    await waitFor(() => expect(onReceiptSent).toHaveBeenCalledTimes(1));
    expect(sandbox.requests.find(({ path }) => path.endsWith('get-payment-card-for-invoice'))?.status).toBe(200);
  });

  test('what a reader has taken has a receipt with its card, also when the invoice looks as if it was cash', async () => {
    const invoice = sell(1200);
    const payment = createReaderPayment(sandbox.data, { amount: 1200, metadata: { invoiceId: invoice.id } });
    confirmReaderPayment(sandbox.data, payment, { card: { brand: 'visa', last4: '4242' } });
    finalizeWithReaderPayment(sandbox.data, invoice, payment);
    offerReceipt(invoice);
    await waitFor(() => expect(screen.getByRole('button', { name: 'Print Receipt' })).toBeEnabled());
    await press('Print Receipt');
    await waitFor(() => expect(onReceiptSent).toHaveBeenCalledTimes(1));
    expect(screen.getByText('VISA ending in 4242', { includeHiddenElements: true })).toBeTruthy();
  });

  /** It then fails for once. */
  async function printWithKnown(identifier: string) {
    await cachePrinter({ identifier, interfaceType: 'Lan' });
    offerReceipt();
    printImage.mockRejectedValueOnce(new Error('There is no such printer.'));
    await press('Print Receipt');
    await screen.findByText('Something went wrong');
    expect(getPrinter()).toMatchObject({ identifier });
    screen.unmount();
  }
  const getPrinter = () => printImage.mock.lastCall?.[0];

  test('a printer that is gone gives way to the one in its place, once staff say so', async () => {
    await printWithKnown('Gone');
    offerReceipt();
    await press('Print Receipt');
    await screen.findByText('Gone');
    await pressText('mC_Print3 (00:11:62)');
    await waitFor(() => expect(getPrinter()).toMatchObject({ identifier: '00:11:62' }));
  });

  test("a printer that was off for a while doesn't give way to the neighbour's", async () => {
    printers.push({ identifier: 'Lane', interfaceType: 'Lan' });
    await printWithKnown('Lane');
    offerReceipt();
    await press('Print Receipt');
    await waitFor(() => expect(onReceiptSent).toHaveBeenCalledTimes(1));
    expect(getPrinter()).toMatchObject({ identifier: 'Lane' });
    expect(JSON.parse(getKnownPrinter() ?? '')).toEqual({ identifier: 'Lane', interfaceType: 'Lan' });
  });

  test('after a wrong choice staff choose another printer without leaving the attendant app', async () => {
    printers.push({ identifier: 'Lane', interfaceType: 'Lan' });
    await cachePrinter({ identifier: '00:11:62', interfaceType: 'Lan' });
    render(<AttendantModeOverflowMenu />, { wrapper: inAttendantApp() });
    await press('Attendant mode overflow menu button');
    await pressText('Change Printer');
    await press('Confirm');
    await waitFor(() => expect(getKnownPrinter()).toBeUndefined());
    screen.unmount();
    offerReceipt();
    await press('Print Receipt');
    await pressText('Lane');
    await waitFor(() => expect(getPrinter()).toMatchObject({ identifier: 'Lane' }));
  });

  async function showCode(params?: object) {
    sandbox.data.attendantMode.configuration.auto_print_ticket = true;
    const { code, addOns, external_id__c } = issueCode(sandbox.data, {
      userId: 'user-member',
      locationId: 'site-1',
      washTypeId: 2,
    }) as SandboxActivity;
    render(<ScannedCodeScreenAttendantApp />, {
      wrapper: inAttendantApp('attendant', {
        serving: 'user-member',
        params: { code, addOns, tipAmount: 0, userActivityId: external_id__c, ...params },
      }),
    });
    await screen.findByText(/^Thank you for visiting/, { includeHiddenElements: true });
  }
  const isCompleted = () => sandbox.requests.some(({ path }) => path.endsWith('mark-activity-as-complete'));

  test('a wash is completed also when its ticket is not printed', async () => {
    await showCode();
    printImage.mockRejectedValueOnce(new Error('The printer is off.'));
    await press('WASH COMPLETED');
    await waitFor(() => expect(isCompleted()).toBe(true));
    expect(printImage).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['is still off holds up no further wash', [], 0],
    ['is on again prints the next ticket', printers, 1],
  ])('a printer that has failed and %s', async (_, found, tickets) => {
    await cachePrinter({ identifier: '00:11:62', interfaceType: 'Lan' });
    await doubtCachedPrinter();
    searchPrinters.mockImplementationOnce(async ({ onFound, onFinished }) => {
      found.forEach(onFound);
      onFinished(true);
      return async () => {};
    });
    await showCode();
    await press('WASH COMPLETED');
    await waitFor(() => expect(isCompleted()).toBe(true));
    expect(printImage).toHaveBeenCalledTimes(tickets);
  });

  test.each([
    ['has been sold for less', () => ({ invoice: describeInvoice(sandbox.data, sell(900)) }), ['Total: $9.00']],
    ['cost nothing', () => ({ invoice: describeInvoice(sandbox.data, sell(0)) }), ['Total: $0.00']],
    ['was paid earlier', () => ({}), []],
    ['the plan includes', () => ({ isMemberWash: true }), ['Total: $14.00\nMember Wash']],
  ])('the ticket of a wash that %s names its total', async (_, getParams, lines) => {
    await showCode(getParams());
    const texts = screen.queryAllByText(/^Total|^Member Wash/, { includeHiddenElements: true });
    expect(texts.map(({ props }) => props.children)).toEqual(lines);
  });

  test('with several printers staff choose one, or stay with the code', async () => {
    printers.push({ identifier: 'Lane', interfaceType: 'Lan' });
    await showCode();
    await press('WASH COMPLETED');
    expect(await screen.findByText('mC_Print3 (00:11:62)')).toBeTruthy();
    await user.press(screen.getByText('Lane'));
    await waitFor(() => expect(isCompleted()).toBe(true));
    expect(printImage.mock.lastCall?.[0]).toMatchObject({ identifier: 'Lane' });
  });

  test('who changes the printer beside a code chooses one for its ticket, also while they are looked for', async () => {
    await cachePrinter({ identifier: '00:11:62', interfaceType: 'Lan' });
    await showCode();
    let findAnother = () => {};
    searchPrinters.mockImplementationOnce(async ({ onFound }) => {
      printers.forEach(onFound);
      findAnother = () => onFound({ identifier: 'Lane', interfaceType: 'Lan' });
      return async () => {};
    });
    await act(clearCachedPrinter);
    await press('WASH COMPLETED');
    await screen.findByText('mC_Print3 (00:11:62)');
    act(findAnother);
    await user.press(screen.getByText('Lane'));
    await waitFor(() => expect(isCompleted()).toBe(true));
    expect(getPrinter()).toMatchObject({ identifier: 'Lane' });
  });
});
