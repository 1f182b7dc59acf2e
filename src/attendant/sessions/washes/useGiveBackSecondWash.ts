import { useFetchTunnelSession } from '@/attendant/sessions/useFetchTunnelSessions';
import { DynamicSql, ERefundReason, type Invoice, toCents } from '@/common';
import { type ApiOptions, askUntilDone, ConnectionError, useDynamicApi } from '@/core';
import { type RefundSummary, useRefundPayment } from '@/features/checkout/paying/captured/useRefundPayment';
import type { SoldWashGoods } from '@/features/checkout/unclaimed/UnclaimedPurchase';
import type { PurchaseNotice } from '@/features/checkout/unclaimed/useClaimPurchases';
import { useFetchVisitWash } from './useFetchVisitWash';
import { listWashesHad } from './visitWashes';

/**
 * Two tablets may take the money for the same car at the same moment, before either can know of the other. Whoever comes
 * second to get the wash gives the money back in its place. Where that can't be done, staff are asked to.
 */
export function useGiveBackSecondWash() {
  const { dynamic } = useDynamicApi();
  const fetchSession = useFetchTunnelSession();
  const fetchWash = useFetchVisitWash();
  const { getRefundSummary, refundStripePayment } = useRefundPayment();

  /** What was paid for the car beside this, and is had in its place. Nothing where there is the least doubt. */
  const findOther = async ({ request, places }: SoldWashGoods, paid: Invoice) => {
    if (!request.tunnelSessionId || !places) return undefined;
    const session = await fetchSession(String(request.tunnelSessionId));
    const washes = await Promise.all(listWashesHad(session, places).map(fetchWash));
    const areOthers = washes.every(({ invoiceId }) => invoiceId && invoiceId !== paid.id);
    if (washes.length < places.length || !areOthers) return undefined;
    // The visit names only its latest wash.
    const isHad = (await dynamic(queryWashOf(paid))).length > 0;
    return isHad ? undefined : washes[0];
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
      error =>
        askUntilDone(
          async () => isDone(await getRefundSummary(id, asBuyer)),
          error instanceof ConnectionError ? undefined : 1,
        ),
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
    const next = isGivenBack
      ? 'The money for yours goes back to the card.'
      : 'Please make sure that one of the two is refunded.';
    return {
      isGivenBack,
      notice: {
        headline: 'Paid Twice',
        message: `${other.name} was sold to the same vehicle meanwhile. ${next}`,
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

const COMMENT = 'The vehicle was sold another wash meanwhile';

const queryWashOf = ({ id }: Invoice) =>
  new DynamicSql('mobileUserActivity', activity =>
    activity.addCondition(activity.eq('stripe_invoice_id', id)).setColumns(['id']).setLimit(1),
  );
