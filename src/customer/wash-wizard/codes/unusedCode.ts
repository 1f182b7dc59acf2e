import type { IncompleteActivity } from '@/features/activity/UserActivity';
import type { WashCode } from '@/features/activity/WashCode';
import type { CodeScreenParams } from '@/features/wash-checkout/CodeScreenParams';

type ShownCode = CodeScreenParams & { code: WashCode };

/** A code that was left before it was used, for the screen that shows it again. */
export function toShownCode(activity: IncompleteActivity): ShownCode {
  const { vehicleId, codeWashTypeAddOnsAvailable, mobileUserActivity: wash, ...code } = activity;
  return {
    code,
    siteId: wash?.dunbrisk_location__r__external_id__c,
    vehicleId,
    addOns: (codeWashTypeAddOnsAvailable ?? []).flatMap(
      ({ washTypeAddOnAvailable }) => washTypeAddOnAvailable?.addOn ?? [],
    ),
    tipAmount: 0,
    isMemberWash: wash?.pay_per_service__c === false,
    remoteWashId: wash?.remoteWashes?.[0]?.id,
    storedWashId: wash?.stored_wash_id,
  };
}

/** The same the other way round, for a code that the customer may leave. */
export function toUnusedCode(wash: ShownCode): IncompleteActivity {
  const { code, siteId, vehicleId, addOns, isMemberWash, remoteWashId, storedWashId } = wash;
  return {
    ...code,
    vehicleId,
    codeWashTypeAddOnsAvailable: addOns.map(addOn => ({ washTypeAddOnAvailable: { addOn } })),
    mobileUserActivity: {
      dunbrisk_location__r__external_id__c: siteId,
      pay_per_service__c: !isMemberWash,
      remoteWashes: remoteWashId ? [{ id: remoteWashId }] : [],
      stored_wash_id: storedWashId,
    },
  };
}

/** Whether money was taken for the wash, now or earlier. */
export function getIsPaid({ stripe_invoice_id, mobileUserActivity: wash }: IncompleteActivity) {
  return !!stripe_invoice_id || !!wash?.stored_wash_id || !!wash?.remoteWashes?.length;
}
