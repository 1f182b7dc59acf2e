import type { CodeAnswer } from './CheckoutAnswer';
import type { CodeScreenParams } from './CodeScreenParams';
import { nameServices, type Selections } from './getPurchasedWashes';

/** What the code's screen is told of the wash. */
export function getCodeScreenParams(
  { code, siteId, vehicleId, addOns, userActivity, remoteWashId }: CodeAnswer,
  selections: Selections,
): CodeScreenParams {
  const { washSelections, interiorWashSelections } = selections;
  const interiorWashType = interiorWashSelections.washType;
  return {
    code,
    siteId,
    vehicleId,
    addOns: addOns ?? [],
    // In the wallet each service is a wash of its own.
    services: remoteWashId ? [] : nameServices(selections),
    tipAmount: userActivity?.tip_amount ?? 0,
    // An interior cleaning that is bought by itself stands in both places.
    interiorOnlyPurchase: !!interiorWashType && interiorWashType.id === washSelections.washType?.id,
    isMemberWash: !userActivity?.pay_per_service__c,
    storedWashId: userActivity?.stored_wash_id ?? undefined,
    remoteWashId: remoteWashId ?? undefined,
  };
}
