import { type UnclaimedPurchase, unclaimedPurchases } from './UnclaimedPurchase';

/** Whoever has paid for a wash was told before of those that wait for them, and isn't asked about them each time. */
export async function passUpOtherWashes(paid: UnclaimedPurchase) {
  const isOther = ({ invoiceId, buyer, goods }: UnclaimedPurchase) =>
    goods.kind === 'ownWash' && buyer.userId === paid.buyer.userId && invoiceId !== paid.invoiceId;
  const others = (await unclaimedPurchases.list()).filter(isOther);
  await Promise.all(others.map(({ invoiceId }) => unclaimedPurchases.note(invoiceId, { isPassedUp: true })));
}
