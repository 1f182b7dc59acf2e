import { EWashTypesCleaningCategory } from '@/common';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useShowZUDIntegration } from '@/features/locations/useShowZUDIntegration';
import type { WashTypeWithAddOns } from './WashTypeWithAddOns';

/**
 * Staff at a site with the platform's own tunnel controller sell what that controller can run. Interior and detail
 * cleanings need none.
 */
export function useFilterControllerWashes(isStaffActing: boolean) {
  const { isZUDIntegration } = useShowZUDIntegration();
  const hasActiveLane = !!useLocationContext().currentLocation?.lanes?.some(({ active }) => active);
  const filters = isStaffActing && isZUDIntegration && hasActiveLane;

  return (washTypes?: WashTypeWithAddOns[] | null) => {
    if (!washTypes) return null;
    return filters ? washTypes.filter(washType => isCleaning(washType) || hasController(washType)) : washTypes;
  };
}

function isCleaning({ cleaning_category__c }: WashTypeWithAddOns) {
  return (
    cleaning_category__c === EWashTypesCleaningCategory.Interior ||
    cleaning_category__c === EWashTypesCleaningCategory.Detail
  );
}

function hasController({ controllerWashTypes }: WashTypeWithAddOns) {
  return !!controllerWashTypes?.some(({ controller }) => controller);
}
