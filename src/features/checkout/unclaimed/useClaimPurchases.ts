import { use, useRef, useState } from 'react';
import { EInvoiceStatus, ELottieAnimations, isPaid } from '@/common';
import { type ApiOptions, AuthContext, useModal, useOnChange, useUserImpersonation, wait } from '@/core';
import { describeMissing } from '@/features/checkout/invoices/describeMissing';
import { useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';
import { findCapturedPayment } from '@/features/checkout/paying/captured/capturedPayments';
import { useSettlement } from '@/features/checkout/paying/captured/useSettlement';
import { invoicePayments } from '@/features/checkout/paying/invoicePayments';
import { useInNameOf } from '@/features/checkout/paying/useInNameOf';
import { PurchaseRefusedError } from './PurchaseRefusedError';
import { type UnclaimedPurchase, unclaimedPurchases } from './UnclaimedPurchase';
import type { UnclaimedPurchases } from './UnclaimedPurchasesContext';

/** What the buyer reads once they have it. */
export interface PurchaseNotice {
  headline: string;
  message?: string;
  /** Names nobody, so that staff who serve somebody else by now can read it. Else they are told in general words. */
  isForStaff?: boolean;
  /** Nothing to be glad of. */
  isTrouble?: boolean;
  /** The buyer doesn't have the purchase yet, and is told so once. */
  untilThen?: NonNullable<UnclaimedPurchase['told']>;
}

/**
 * Gets what is paid from the server, in the buyer's name. Asked again, it hands over nothing more. What the buyer can't have
 * yet is kept, without a word.
 */
export type HandOver = (purchase: UnclaimedPurchase, asBuyer: ApiOptions) => Promise<PurchaseNotice | undefined>;

export function useClaimPurchases(handOver: HandOver): UnclaimedPurchases {
  const { authUser } = use(AuthContext);
  const inNameOf = useInNameOf();
  const { userKey, canImpersonateUser } = useUserImpersonation();
  const { getInvoiceById, cleanupInvoice } = useInvoiceEndpoints();
  const { settle } = useSettlement();

  const attended = useRef(new Set<string>());
  const latestTurn = useRef(Promise.resolve());
  const refused = useRef(new Set<string>());
  const tell = useTellWhenFree(userKey);

  const isClaimable = ({ invoiceId, buyer }: UnclaimedPurchase) =>
    !attended.current.has(invoiceId) &&
    !refused.current.has(invoiceId) &&
    (buyer.userId === authUser?.getUsername() || canImpersonateUser);

  /** The invoice as it is when nobody is paying it any more. The server may hear of a payment a moment later. */
  const findOutcome = async ({ invoiceId, paidBy }: UnclaimedPurchase, asBuyer: ApiOptions) => {
    // What a card reader has only begun to charge can't be settled: it would be given back.
    await invoicePayments.waitForPayment(invoiceId);
    const captured = await findCapturedPayment(invoiceId);
    if (captured) await settle(captured);
    const getInvoice = () => getInvoiceById(invoiceId, { ...asBuyer, handleError: describeMissing });
    let invoice = await invoicePayments.findOutcome(await getInvoice(), getInvoice);
    // Cash is taken for drafts.
    const isUnderWay = () =>
      invoice.status === EInvoiceStatus.Open || (invoice.status === EInvoiceStatus.Draft && paidBy === 'cash');
    for (let asked = 1; isUnderWay() && asked < MOST_QUESTIONS; asked++) {
      await wait(TIME_TO_HEAR_MS);
      invoice = await getInvoice();
    }
    return invoice;
  };

  const claim = async (purchase: UnclaimedPurchase): Promise<PurchaseNotice | undefined> => {
    const { invoiceId, buyer } = purchase;
    const asBuyer = inNameOf(buyer);
    const invoice = await findOutcome(purchase, asBuyer);
    // The payment may have ended since.
    const latest = await findPurchase(invoiceId);
    if (isPaid(invoice)) {
      const paidBy = latest?.paidBy !== 'card' && invoice.paid_out_of_band ? 'cash' : 'card';
      const notice = await handOver({ ...purchase, ...latest, paidBy }, asBuyer).catch(describeFailure);
      if (!notice?.untilThen) {
        if (notice) await unclaimedPurchases.forget(invoiceId);
        return notice;
      }
      // Each sale would ask for it again. The next start is soon enough.
      if (notice.untilThen === 'refused') refused.current.add(invoiceId);
      if (latest?.told === 'refused' || latest?.told === notice.untilThen) return undefined;
      await unclaimedPurchases.note(invoiceId, { told: notice.untilThen });
      return notice;
    }
    // The payment was broken off. Nobody is to pay this invoice any more: the buyer may have begun anew.
    const isPayable = invoice.status === EInvoiceStatus.Draft || invoice.status === EInvoiceStatus.Open;
    if (isPayable) await cleanupInvoice(invoiceId, asBuyer);
    await unclaimedPurchases.forget(invoiceId);
    return latest?.paidBy === 'cash' ? CASH_NOT_NOTED : undefined;
  };

  const claimAll = async () => {
    const news: News[] = [];
    for (const purchase of (await unclaimedPurchases.list()).filter(isClaimable)) {
      // Reported by the request. The purchase is claimed again at the next occasion.
      const notice = await claim(purchase).catch(() => undefined);
      if (notice) news.push({ notice, buyerId: purchase.buyer.userId });
    }
    tell(news);
  };

  const claimEarlier = () => {
    latestTurn.current = latestTurn.current.then(claimAll);
    return latestTurn.current;
  };

  return {
    claimEarlier,
    async begin(purchase) {
      attended.current.add(purchase.invoiceId);
      await unclaimedPurchases.keep({ ...(await findPurchase(purchase.invoiceId)), ...purchase });
    },
    end(invoiceId) {
      attended.current.delete(invoiceId);
      return unclaimedPurchases.forget(invoiceId);
    },
    leave(invoiceId) {
      attended.current.delete(invoiceId);
      claimEarlier();
    },
  };
}

interface News {
  notice: PurchaseNotice;
  buyerId: string;
}

/**
 * Shows one after the other, and none in the place of what the app shows at the time. Staff may serve somebody else than the
 * buyer by then.
 */
function useTellWhenFree(presentId: string | undefined) {
  const { isVisible, showError, lottieAnimation } = useModal();
  const [news, setNews] = useState<News[]>([]);
  const [next] = news;

  useOnChange(() => {
    if (!next || isVisible) return;
    const { headline, message, isTrouble } = next.buyerId === presentId ? next.notice : describeToStaff(next.notice);
    const onClose = () => setNews(([_, ...others]) => others);
    if (isTrouble) showError(message, headline, onClose);
    else lottieAnimation({ animation: ELottieAnimations.Success, loop: false, headline, message, onClose });
  }, [next, isVisible]);

  return (further: News[]) => setNews(present => [...present, ...further]);
}

/** Who the buyer was is nobody else's business. But whoever has sold it would charge the customer again. */
function describeToStaff(notice: PurchaseNotice) {
  if (notice.untilThen) return UNFINISHED_SALES[notice.untilThen];
  return notice.isForStaff ? notice : SOLD_BEFORE;
}

const describeFailure = (error: unknown): PurchaseNotice =>
  error instanceof PurchaseRefusedError
    ? {
        isTrouble: true,
        untilThen: 'refused',
        headline: 'We could not finish your purchase',
        message: error.message,
      }
    : NOT_FINISHED;

const findPurchase = async (id: string) => (await unclaimedPurchases.list()).find(({ invoiceId }) => invoiceId === id);

const NOT_FINISHED: PurchaseNotice = {
  isTrouble: true,
  untilThen: 'delayed',
  headline: 'Your payment went through',
  message:
    'We could not finish your purchase yet. We will try again when you open the app. You will not be charged again.',
};

const SOLD_BEFORE: PurchaseNotice = {
  headline: 'An earlier sale is complete',
  message: 'A customer had paid for it, and has it now. Please do not charge them again.',
};

const UNFINISHED_SALES: Record<NonNullable<PurchaseNotice['untilThen']>, PurchaseNotice> = {
  delayed: {
    isTrouble: true,
    headline: 'An earlier payment went through',
    message:
      'We could not finish what a customer has paid for yet. We will try again before the next sale. Please do not charge them again.',
  },
  refused: {
    isTrouble: true,
    headline: 'An earlier payment went through',
    message:
      'Our server refuses what a customer has paid for. Please do not charge them again: refund them, or contact support.',
  },
};

const CASH_NOT_NOTED: PurchaseNotice = {
  isTrouble: true,
  headline: 'An earlier sale was not completed',
  message: 'Cash was taken for it, but our server has not heard of that. Please sell it again, or give the cash back.',
  isForStaff: true,
};

const MOST_QUESTIONS = 4;
const TIME_TO_HEAR_MS = 2000;
