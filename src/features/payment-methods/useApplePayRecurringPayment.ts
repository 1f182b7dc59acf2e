import { EIntervalType } from '@/common';
import { useBrandingContext } from '@/core';
import { UnknownIntervalError } from '@/features/products/prices/intervalLabels';
import type { ApplePaySettings, RecurringCartItem } from '@/sdk/payments';
import { getBillingAgreement, isPromotion } from './getBillingAgreement';
import type { RecurringPaymentDetails } from './RecurringPaymentDetails';

/** What Apple Pay shows of a membership, whose line is named by the label. */
export function useApplePayRecurringPayment(label: string) {
  const { info } = useBrandingContext();

  return {
    getApplePayRecurringPaymentParams(details?: RecurringPaymentDetails): ApplePaySettings {
      if (!details) return { merchantCountryCode: 'US' };

      const { amountDue, accountCredits = 0 } = details;
      const billing: RecurringCartItem = {
        paymentType: 'Recurring',
        ...getApplePayIntervalUnitAndCount(details),
        // A promotion ends, and what the wallet holds is used up one day. Neither makes the payments after that smaller.
        amount: String((isPromotion(details) ? details.preTaxAmount : amountDue + accountCredits) / 100),
        label,
        startDate: details.effectiveDate,
      };
      const agreement = getBillingAgreement(details);
      return {
        merchantCountryCode: 'US',
        buttonType: SUBSCRIBE_BUTTON,
        cartItems: [billing],
        request: {
          type: 'Recurring',
          description: agreement,
          billingAgreement: agreement,
          managementUrl: info?.app_url ?? '',
          billing,
        },
      };
    },
  };
}

const SUBSCRIBE_BUTTON = 7;

/** Apple Pay knows no weeks. */
function getApplePayIntervalUnitAndCount({
  intervalType,
  intervalCount,
}: RecurringPaymentDetails): Pick<RecurringCartItem, 'intervalUnit' | 'intervalCount'> {
  switch (intervalType) {
    case EIntervalType.DAY:
      return { intervalUnit: 'day', intervalCount };
    case EIntervalType.WEEK:
      return { intervalUnit: 'day', intervalCount: intervalCount * 7 };
    case EIntervalType.MONTH:
      return { intervalUnit: 'month', intervalCount };
    case EIntervalType.YEAR:
      return { intervalUnit: 'year', intervalCount };
    default:
      throw new UnknownIntervalError(intervalType);
  }
}
