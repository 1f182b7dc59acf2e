import { DynamicSql, EPrepaidPromotionType } from '@/common';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useUserContext } from '@/customer/user/UserContext';
import { useFetchDataDynamicSql } from '@/ui';

/** One purchase of a wash book or of a prepaid plan. */
export interface PrepaidPurchaseDetail {
  id: number;
  promotion_name: string;
  quantity: number;
  /** Of one, in cents. */
  amount: number;
  confirmation_code: string;
  created: string;
  expiration_date?: string | null;
  prepaidWashPurchase?: { prepaidWashRecipients?: JoinedRecipient[] | null } | null;
  prepaidPlanPurchase?: { prepaidPlanRecipients?: JoinedRecipient[] | null } | null;
}

interface JoinedRecipient {
  prepaidRecipientDetail?: {
    id: number;
    recipient_name?: string | null;
    recipient_email?: string | null;
    quantity: number;
    created: string;
    redeemed_on?: string | null;
  } | null;
}

export interface PrepaidPurchaseHistoryItem {
  id: number;
  promotionName: string;
  promotionType: EPrepaidPromotionType;
  quantity: number;
  /** In cents. */
  totalPrice: number;
  confirmationCode: string;
  purchasedDate: string;
  expirationDate?: string | null;
}

/** Someone who got a part of a purchase. */
export interface PrepaidPurchaseRecipientItem {
  id: number;
  name: string;
  email?: string | null;
  quantity: number;
  sentOn: string;
  redeemed: boolean;
  promotionType: EPrepaidPromotionType;
}

/** All that the customer has bought, the latest first. A fleet that pays per wash has it in common. */
export function usePurchaseHistory() {
  const { external_id__c: userId } = useUserContext().currentMobileUser;
  const { isFleetPayPerWash, account } = useAccountData();
  const { data, loading, retry } = useFetchDataDynamicSql<PrepaidPurchaseDetail>(
    new DynamicSql('prepaidPurchaseDetail', purchases => {
      purchases.addJoin('prepaidPlanPurchase').addJoin('prepaidWashPurchase');
      if (isFleetPayPerWash) purchases.addCondition(purchases.eq('purchaser_account_id', account.external_id__c));
      else {
        purchases
          .addCondition(purchases.eq('purchaser_user_id', userId))
          .addCondition(purchases.eq('purchaser_account_id', null));
      }
    }),
  );
  const purchases = data?.map(describePurchase).sort((one, other) => getTime(other) - getTime(one));
  return { purchases, loading, retry };
}

/** One purchase with those who got it. */
export function usePurchaseDetails(prepaidPurchaseDetailId: number) {
  const { data, loading } = useFetchDataDynamicSql<PrepaidPurchaseDetail>(
    new DynamicSql('prepaidPurchaseDetail', purchases =>
      purchases
        .addCondition(purchases.eq('id', prepaidPurchaseDetailId))
        .addJoin('prepaidPlanPurchase', plan =>
          plan
            .setAlias('ppp')
            .addJoin('prepaidPlanRecipients', part => part.setAlias('ppr').addJoin('prepaidRecipientDetail')),
        )
        .addJoin('prepaidWashPurchase', washBook =>
          washBook
            .setAlias('pwp')
            .addJoin('prepaidWashRecipients', part => part.setAlias('pwr').addJoin('prepaidRecipientDetail')),
        ),
    ),
  );
  const [purchase] = data ?? [];
  return {
    purchase: purchase && { ...describePurchase(purchase), recipients: describeRecipients(purchase) },
    loading,
  };
}

const getTime = ({ purchasedDate }: PrepaidPurchaseHistoryItem) => new Date(purchasedDate).getTime();

const getKind = ({ prepaidWashPurchase }: PrepaidPurchaseDetail) =>
  prepaidWashPurchase ? EPrepaidPromotionType.Wash : EPrepaidPromotionType.Plan;

function describePurchase(purchase: PrepaidPurchaseDetail): PrepaidPurchaseHistoryItem {
  return {
    id: purchase.id,
    promotionName: purchase.promotion_name,
    promotionType: getKind(purchase),
    quantity: purchase.quantity,
    totalPrice: purchase.quantity * purchase.amount,
    confirmationCode: purchase.confirmation_code,
    purchasedDate: purchase.created,
    expirationDate: purchase.expiration_date,
  };
}

function describeRecipients(purchase: PrepaidPurchaseDetail): PrepaidPurchaseRecipientItem[] {
  const { prepaidWashPurchase, prepaidPlanPurchase } = purchase;
  const parts = prepaidWashPurchase?.prepaidWashRecipients ?? prepaidPlanPurchase?.prepaidPlanRecipients ?? [];
  return parts.flatMap(({ prepaidRecipientDetail: recipient }) =>
    recipient
      ? {
          id: recipient.id,
          name: recipient.recipient_name ?? '',
          email: recipient.recipient_email,
          quantity: recipient.quantity,
          sentOn: recipient.created,
          redeemed: !!recipient.redeemed_on,
          promotionType: getKind(purchase),
        }
      : [],
  );
}
