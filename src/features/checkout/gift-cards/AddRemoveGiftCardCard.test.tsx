import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { createInvoice } from '@sandbox/billing/invoices';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { EProductCategory, type GiftCardData, type Invoice } from '@/common';
import { TenantContextProvider } from '@/core';
import { useGiftCard } from '@/features/checkout/adjustments/useGiftCard';
import { CheckoutForTests } from '@/features/checkout/CheckoutForTests';
import { useInvoice } from '@/features/checkout/invoices/useInvoice';
import { camerasForTests } from '@/sdk/camera/cameraForTests';
import { AddRemoveGiftCardCard } from './AddRemoveGiftCardCard';

jest.mock('@/sdk/camera', () => jest.requireActual('@/sdk/camera/cameraForTests'));

beforeEach(async () => {
  sandbox.data.billing.taxPercent = 0;

  const sale = createInvoice(sandbox.data, 'user-member', [
    { type: EProductCategory.WashType, label: 'Shine', amount: 1400, id: 2 },
  ]);
  render(
    <TenantContextProvider value={{ tenantKey: 'DUNBRISK' }}>
      <CheckoutForTests>
        <Checkout load={() => describeInvoice(sandbox.data, sale)} />
      </CheckoutForTests>
    </TenantContextProvider>,
  );
  await pressText('Apply gift card');
});

function Checkout({ load }: { load: () => Invoice }) {
  const { invoice, loading, modifyInvoice } = useInvoice(async () => load());
  const giftCards = useGiftCard({ invoice, modifyInvoice });
  const toChange = (giftCardData: GiftCardData) => ({ giftCardData, invoiceId: invoice?.id ?? '' });
  return (
    <AddRemoveGiftCardCard
      invoice={invoice}
      loading={loading}
      appliedGiftCardStates={giftCards.appliedGiftCardStates}
      handleApplyGiftCardToInvoice={card => giftCards.applyGiftCardToInvoice(toChange(card))}
      handleRemoveGiftCardFromInvoice={card => giftCards.removeGiftCardFromInvoice(toChange(card))}
    />
  );
}

test('cards are applied until nothing is due, and each can be taken off again', async () => {
  await apply('GIFT300');
  expect(await screen.findByText('($3.00)')).toBeVisible();

  await pressText('Apply gift card');
  await apply('GIFT2500');
  expect(await screen.findByText('($11.00)')).toBeVisible();
  expect(screen.queryByText('Apply gift card')).toBeNull();

  fireEvent.press(screen.getByLabelText('Remove Gift Card (GIFT300)'));
  expect(await screen.findByText('($14.00)')).toBeVisible();
  expect(screen.queryByText('Gift Card (GIFT300)')).toBeNull();
});

test.each([
  ['of no card', 'GIFT999', /^We couldn't find a gift card matching that code \(GIFT999\)/],
  ['of an empty card', 'EMPTY', /^The gift card with code EMPTY has a balance of \$0.00/],
])('a code %s is refused with the reason, and can be corrected', async (_, code, reason) => {
  await apply(code);
  expect(await screen.findByText(reason)).toBeVisible();

  fireEvent.press(screen.getByText('Go Back'));
  expect((await screen.findByLabelText('Enter Gift Card Code')).props.value).toBe(code);
  await apply('GIFT300');
  expect(await screen.findByText('Gift Card (GIFT300)')).toBeVisible();
});

test('a scanned code waits in the field until the customer applies it', async () => {
  fireEvent.press(await screen.findByLabelText('Scan gift card'));
  await waitFor(() => expect(camerasForTests.scanner).toBeDefined());
  await act(async () => camerasForTests.scanner?.onReady());
  await act(async () => camerasForTests.scanner?.onScan('?GIFT300 '));

  expect((await screen.findByLabelText('Enter Gift Card Code')).props.value).toBe('GIFT300');
  expect(sandbox.requests.filter(({ path }) => path.includes('gift-cards'))).toEqual([]);
  await pressApply();
  expect(await screen.findByText('Gift Card (GIFT300)')).toBeVisible();
});

test('a code counts however it is typed', async () => {
  await apply(' gift300 ');
  expect(await screen.findByText('Gift Card (GIFT300)')).toBeVisible();
});

test('a failure of the server is told without its technical details', async () => {
  sandbox.failNext('gift-cards/find-gift-card', 500);
  await apply('GIFT300');
  expect(await screen.findByText(/^An error occurred while applying the gift card/)).toBeVisible();
});

async function apply(code: string) {
  fireEvent.changeText(await screen.findByLabelText('Enter Gift Card Code'), code);
  await pressApply();
}

async function pressApply() {
  await waitFor(() => expect(screen.getByRole('button', { name: 'Apply Code' })).toBeEnabled());
  await act(async () => void fireEvent.press(screen.getByText('Apply Code')));
}
