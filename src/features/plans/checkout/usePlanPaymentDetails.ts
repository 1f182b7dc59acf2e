import { EAccountApproach } from '@/common';
import { useGetPaymentDetailsForRecurringPayments } from '@/features/payment-methods/useGetPaymentDetailsForRecurringPayments';
import { getPriceInfoForAll, type PriceInfo } from '@/features/products/prices/getPriceInfo';
import { usePaymentScreenContext } from './PaymentScreenContext';

/** What the payment sheet tells of the membership that is bought or changed here. `priceInfo` is what it costs for one. */
export function usePlanPaymentDetails(priceInfo: PriceInfo) {
  const { selectedPrice, invoice, accountContext, billingCycleAnchor, existingSubscription, ...change } =
    usePaymentScreenContext();
  const { account, accountUsers } = accountContext;
  const isPerUser = account.account_approach__c === EAccountApproach.ChargePerUser;
  const startsNextPeriod = change.isDowngrade || change.isSubscriptionUpgradeDeal;

  return useGetPaymentDetailsForRecurringPayments({
    selectedPrice,
    invoice,
    unitAmount: getPriceInfoForAll(selectedPrice, priceInfo, isPerUser ? accountUsers.length : 1).unitAmount,
    effectiveDate: billingCycleAnchor
      ? billingCycleAnchor / 1000
      : startsNextPeriod
        ? existingSubscription?.current_period_end
        : undefined,
  });
}
