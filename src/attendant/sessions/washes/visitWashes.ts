import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { EMobileUserActivityStatusId, EWashTypesCleaningCategory } from '@/common';
import type { WashPlace } from '@/features/checkout/unclaimed/UnclaimedPurchase';
import type { PurchasedWashes } from '@/features/wash-checkout/getPurchasedWashes';

/**
 * Where a visit notes what is sold. A car may have its cleaning inside, and still want a wash. What isn't chosen yet is a
 * wash.
 */
export function getWashPlaces(washes?: PurchasedWashes): WashPlace[] {
  if (!washes) return ['activityId'];
  return [washes.washType, washes.interiorWashType, washes.detailWashType].flatMap(sold =>
    sold ? (PLACES[sold.cleaning_category__c ?? Exterior] ?? 'activityId') : [],
  );
}

/** The activities of a visit in these places, but for those that were given up. */
export function listWashesHad(session: TunnelSession | undefined, places: WashPlace[]) {
  if (!session) return [];
  const { activityStatusId, interiorActivityStatusId, ...activities } = session.sessionData;
  const statuses = {
    activityId: activityStatusId,
    interiorActivityId: interiorActivityStatusId,
    detailActivityId: null,
  };
  return places.flatMap(place => (statuses[place] !== EMobileUserActivityStatusId.Void && activities[place]) || []);
}

const { Detail, Exterior, Interior } = EWashTypesCleaningCategory;

const PLACES: Partial<Record<EWashTypesCleaningCategory, WashPlace>> = {
  [Interior]: 'interiorActivityId',
  [Detail]: 'detailActivityId',
};
