import { useHasFreeWashesAttendantApp } from '@/attendant/wash-sale/members/useHasFreeWashesAttendantApp';
import { EResponseType } from '@/common';
import { useUserActivity } from '@/features/activity/useUserActivity';
import type { CodeAnswer } from '@/features/wash-checkout/CheckoutAnswer';
import type { CheckoutRequest } from '@/features/wash-checkout/useCheckoutApi';

/**
 * Gives the answer that was lost to an order of a free or a prepaid wash. Whoever orders it again would be asked to pay for
 * another one.
 */
export function useFindIssuedWash() {
  const { fetchUserActivity } = useUserActivity();
  const { hasFreeWashes, hasFreeBonusWash } = useHasFreeWashesAttendantApp();

  return async (order: CheckoutRequest): Promise<CodeAnswer | undefined> => {
    const { washType, addOns, storedWashId, locationExtId: siteId } = order;
    if (!storedWashId && !hasFreeWashes && !hasFreeBonusWash) return undefined;

    const waiting = await fetchUserActivity();
    if (!waiting) return undefined;
    const { codeWashTypeAddOnsAvailable, mobileUserActivity: wash, ...code } = waiting;
    const { name } = addOns?.find(addOn => addOn.washType)?.washType ?? washType;
    // The customer may have another code, for another wash.
    const isOrdered = storedWashId
      ? wash?.stored_wash_id === storedWashId
      : wash?.pay_per_service__c === false &&
        wash.dunbrisk_location__r__external_id__c === siteId &&
        code.wash_type?.name === name;
    return isOrdered ? { type: EResponseType.Code, code, addOns, siteId } : undefined;
  };
}
