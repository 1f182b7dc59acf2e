import { ERefundReason, type Invoice, toCents } from '@/common';
import type { ApiOptions } from '@/core';
import { type RefundSummary, useRefundPayment } from '@/features/checkout/paying/captured/useRefundPayment';
import type { SoldWashGoods } from '@/features/checkout/unclaimed/UnclaimedPurchase';
import type { PurchaseNotice } from '@/features/checkout/unclaimed/useClaimPurchases';
import { useFetchTunnelSession } from './useFetchTunnelSessions';
import { useFetchVisitWash } from './useFetchVisitWash';
import { listWashesHad } from './visitWashes';

/**
 * Two tablets may take the money for the same car at the same moment, before either can know of the other. Whoever comes
 * second to get the wash gives the money back in its place. Where that can't be done, staff are asked to.
 */
export function useGiveBackSecondWash() {
  const fetchSession = useFetchTunnelSession();
  const fetchWash = useFetchVisitWash();
  const { getRefundSummary, refundStripePayment } = useRefundPayment();

  /** Nothing where the visit has no wash but this one, and those that staff have sold it beside. */
  const findOther = async ({ request, places = [], besides = [] }: SoldWashGoods, paid: Invoice) => {
    if (!request.tunnelSessionId) return undefined;
    const session = await fetchSession(String(request.tunnelSessionId));
    const washes = await Promise.all(
      listWashesHad(session, places)
        .filter(id => !besides.includes(id))
        .map(fetchWash),
    );
    return washes.find(({ invoiceId }) => invoiceId !== paid.id);
  };

  const giveBack = async ({ request }: SoldWashGoods, paid: Invoice, asBuyer?: ApiOptions) => {
    const { id, total, amount_due: due, lines } = paid;
    // A gift card or a wash from the customer's wallet would be lost.
    const isPaidByCardAlone = !request.isCashPayment && due === total && lines.data.every(({ amount }) => amount >= 0);
    if (!isPaidByCardAlone) return false;

    const isDone = ({ amountRefunded }: RefundSummary) => toCents(amountRefunded) >= due;
    const summary = await getRefundSummary(id, asBuyer);
    const { paymentIntentId } = summary;
    if (!paymentIntentId || isDone(summary)) return isDone(summary);
    const refund = { paymentIntentId, amount: due / 100, reason: ERefundReason.Duplicate, comment: COMMENT };
    return refundStripePayment(refund, asBuyer).then(
      () => true,
      async () => isDone(await getRefundSummary(id, asBuyer)),
    );
  };

  return async (sold: SoldWashGoods, paid: Invoice, asBuyer?: ApiOptions): Promise<SecondWash | undefined> => {
    const look = () => findOther(sold, paid);
    const refund = () => giveBack(sold, paid, asBuyer);
    // The requests report their failures. Whoever has paid gets the wash then.
    const other = await look()
      .catch(look)
      .catch(look)
      .catch(() => undefined);
    if (!other) return undefined;
    const isGivenBack = await refund()
      .catch(refund)
      .catch(() => false);
    const next = isGivenBack ? 'The money for yours goes back to the card.' : 'Please refund one of the two.';
    return {
      isGivenBack,
      notice: {
        headline: 'Paid Twice',
        message: `${other.name} was sold to the same vehicle on another tablet. ${next}`,
        isForStaff: true,
        isTrouble: true,
      },
    };
  };
}

interface SecondWash {
  isGivenBack: boolean;
  notice: PurchaseNotice;
}

const COMMENT = 'The vehicle was sold a wash on another tablet at the same moment';
