import type { CleaningSelections, WashSelections } from '@/features/checkout/wash-selection/WashSelections';
import type { WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { filterAddOnsForAttachmentSupport, filterAddOnsForGuestUsers, filterAddOnsForPlan } from './addOnFilters';

/** The add-ons that may be offered with a wash, and those of the wash that is selected. */
export function useAddOnHelpers(
  selections: WashSelections | CleaningSelections,
  planWashIds: number[],
  isGuest = false,
) {
  // Inside, the vehicle's attachments don't matter: those selections lack the field.
  const hasAttachments = 'hasAttachments' in selections && !!selections.hasAttachments;
  const getAvailableAddOns = (washType: WashTypeWithAddOns) =>
    filterAddOnsForPlan(
      filterAddOnsForGuestUsers(filterAddOnsForAttachmentSupport(washType, hasAttachments), isGuest),
      planWashIds,
    );

  const { washType } = selections;
  return {
    getAvailableAddOns,
    addOnData: {
      includedAddOns: washType?.includedAddOns ?? null,
      availableAddOns: washType ? getAvailableAddOns(washType) : null,
    },
  };
}
