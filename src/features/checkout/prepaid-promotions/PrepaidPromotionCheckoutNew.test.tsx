import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { createInvoice } from '@sandbox/billing/invoices';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { EProductCategory } from '@/common';
import { CheckoutForTests } from '@/features/checkout/CheckoutForTests';
import { expectRowsToAddUp, readRows } from '@/features/checkout/price-rows/rowsForTests';
import { PrepaidPromotionCheckoutNew } from './PrepaidPromotionCheckoutNew';
import { PrepaidPromotionInvoiceProvider, usePrepaidPromotionInvoiceContext } from './PrepaidPromotionInvoiceProvider';

jest.mock('@/sdk/camera', () => jest.requireActual('@/sdk/camera/cameraForTests'));

/** Sells ten washes for 50 dollars to someone with $12.50 in the wallet. */
function sell({ withWallet = true } = {}) {
  const sale = createInvoice(
    sandbox.data,
    'user-family',
    [{ type: EProductCategory.PrepaidWashPromotion, label: 'Ten washes', amount: 5000 }],
    { usesWallet: withWallet },
  );
  render(
    <CheckoutForTests as="family">
      <PrepaidPromotionInvoiceProvider getInvoice={async () => describeInvoice(sandbox.data, sale)}>
        <Checkout withWallet={withWallet} />
      </PrepaidPromotionInvoiceProvider>
    </CheckoutForTests>,
  );
}

function Checkout({ withWallet }: { withWallet: boolean }) {
  const { setUseWalletBalance, ...held } = usePrepaidPromotionInvoiceContext();
  return (
    <PrepaidPromotionCheckoutNew
      {...held}
      setUseWalletBalance={withWallet ? setUseWalletBalance : null}
      itemsContent={<Text>Ten washes</Text>}
      discount={20}
      discountsLabel="Two washes free"
      isProcessingPayment={false}
      onProcessPayment={() => {}}
      onCashPayment={() => {}}
      onBack={() => {}}
      sendReceiptModalVisible={false}
      setSendReceiptModalVisible={() => {}}
      onNavigateToHome={() => {}}
      onCancelSendReceipt={() => {}}
      receiptType={3}
    />
  );
}

async function applyGiftCard(code: string) {
  await press('Apply gift card');
  fireEvent.changeText(await screen.findByLabelText('Enter Gift Card Code'), code);
  const apply = await screen.findByRole('button', { name: 'Apply Code' });
  await waitFor(() => expect(apply).toBeEnabled());
  fireEvent.press(apply);
}

test('the sale follows what is put on its invoice, and a refused gift card says why', async () => {
  sell();
  expect(await screen.findByText('Ten washes')).toBeVisible();
  await applyGiftCard('GIFT300');
  await waitFor(() => expect(readRows()).toContainEqual(['Gift Card (GIFT300)', -300]));
  expect(readRows()).toContainEqual(['Two washes free', -2000]);
  expect(readRows()).toContainEqual(['Gift Card Balance Applied', -1250]);
  expectRowsToAddUp();

  await applyGiftCard('GIFT300');
  expect(await screen.findByText('This gift card has already been applied to this invoice.')).toBeVisible();
});

test('a sale that leaves the wallet alone offers no wallet', async () => {
  sell({ withWallet: false });
  expect(await screen.findByText('Amount Due')).toBeVisible();
  expect(screen.queryByText(/balance/i)).toBeNull();
});
