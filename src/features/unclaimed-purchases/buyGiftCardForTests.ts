import { createInvoice, finalizeInvoice, payInvoice } from '@sandbox/billing/invoices';
import { sandbox } from '@test/sandbox';
import { EGiftCardPurchaseType, EGiftCardTypeId, EProductCategory } from '@/common';
import { unclaimedPurchases } from '@/features/checkout/unclaimed/UnclaimedPurchase';

/** $50 for a friend, whose payment was begun before the app was closed. */
export async function buyGiftCard({ as = 'user-member', isPaid = true, recipientEmail = 'jo@friends.test' } = {}) {
  const giftCard = { value: 5000, giftCardType: EGiftCardTypeId.ZUD, recipientEmail, promotionId: 1 };
  const invoice = createInvoice(
    sandbox.data,
    as,
    [
      {
        type: EProductCategory.GiftCardPurchase,
        label: 'Gift Card',
        amount: 4000,
        metadata: { giftCard: JSON.stringify(giftCard) },
      },
    ],
    { usesWallet: false },
  );
  if (isPaid) {
    finalizeInvoice(sandbox.data, invoice);
    payInvoice(sandbox.data, invoice, { card: { brand: 'visa', last4: '4242' } });
  }
  await unclaimedPurchases.keep({
    invoiceId: invoice.id,
    buyer: { userId: as },
    goods: {
      kind: 'giftCard',
      purchaseType: EGiftCardPurchaseType.Digital,
      valueInCents: 5000,
      recipientName: 'Jo',
      recipientEmail,
    },
  });
  return invoice;
}
