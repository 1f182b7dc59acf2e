import type { GetWashContextValue } from '@/features/checkout/wash-selection/GetWashContext';
import type { CodeAnswer } from './CheckoutAnswer';
import type { CodeScreenParams } from './CodeScreenParams';

type Selections = Pick<GetWashContextValue, 'washSelections' | 'interiorWashSelections'>;

/** What the code's screen is told of the wash. */
export function getCodeScreenParams(
  { code, siteId, addOns, userActivity, remoteWashId }: CodeAnswer,
  { washSelections, interiorWashSelections }: Selections,
): CodeScreenParams {
  const interiorWashType = interiorWashSelections.washType;
  return {
    code,
    siteId,
    addOns: addOns ?? [],
    tipAmount: userActivity?.tip_amount ?? 0,
    // An interior cleaning that is bought by itself stands in both places.
    interiorOnlyPurchase: !!interiorWashType && interiorWashType.id === washSelections.washType?.id,
    isMemberWash: !userActivity?.pay_per_service__c,
    storedWashId: userActivity?.stored_wash_id ?? undefined,
    remoteWashId: remoteWashId ?? undefined,
  };
}
