import { checkOut } from '@sandbox/washes/checkouts';
import { sandbox } from '@test/sandbox';
import { unclaimedPurchases } from '@/features/checkout/unclaimed/UnclaimedPurchase';

/** Shine at the site where the phone is, whose payment went through before the app was closed. */
export async function payForWash({ as = 'new', accountName = '', isRemoteWash = false } = {}) {
  const userId = `user-${as}`;
  const account = sandbox.data.accounts.find(
    ({ holderId, name }) => holderId === userId && (!accountName || name === accountName),
  );
  if (!account) throw new Error('The customer has no account.');
  const locationExtId = 'site-2';
  const none = { offerIds: [] };
  const wash = { washTypeId: 2, offerIds: [] };
  const order = { locationExtId, isRemoteWash, wash, interior: none, detail: none };
  checkOut(sandbox.data, { account, userId }, order, 0);

  const checkout = sandbox.data.checkouts.at(-1);
  if (!checkout?.invoice) throw new Error('The wash costs nothing.');
  checkout.invoice.status = 'paid';
  await unclaimedPurchases.keep({
    invoiceId: checkout.invoice.id,
    buyer: { userId, accountId: account.external_id__c },
    goods: {
      kind: 'ownWash',
      name: 'Shine',
      request: {
        checkoutId: checkout.id,
        invoiceId: checkout.invoice.id,
        locationExtId,
        isRemoteWash,
        isCashPayment: false,
      },
    },
  });
  return checkout;
}
