import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { EWashTypesCleaningCategory } from '@/common';
import type { PurchasedWashes } from '@/features/wash-checkout/getPurchasedWashes';

/** The activities of a visit that stand for what is about to be sold. A car may have its cleaning and still want a wash. */
export function listWashesHad(session: TunnelSession | undefined, washes: PurchasedWashes | undefined): string[] {
  const wanted = [washes?.washType, washes?.interiorWashType, washes?.detailWashType];
  return wanted.flatMap(washType => {
    const place = washType && (PLACES[washType.cleaning_category__c ?? Exterior] ?? 'activityId');
    return (place && session?.sessionData[place]) || [];
  });
}

const { Detail, Exterior, Interior } = EWashTypesCleaningCategory;

const PLACES: Partial<Record<EWashTypesCleaningCategory, 'interiorActivityId' | 'detailActivityId'>> = {
  [Interior]: 'interiorActivityId',
  [Detail]: 'detailActivityId',
};
