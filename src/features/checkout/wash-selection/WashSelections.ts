import { type EWashTypeServices, EWashTypesCleaningCategory } from '@/common';
import type { AddOn, WashTypeWithAddOns } from './WashTypeWithAddOns';

/** What has been chosen so far on the way to an interior or detail cleaning. */
export interface CleaningSelections {
  service?: EWashTypeServices | null;
  /** The name of a wash type category: "Automatic", "Self Service". */
  category?: string | null;
  cleaningCategory?: EWashTypesCleaningCategory | null;
  washType?: WashTypeWithAddOns | null;
  addOns?: AddOn[] | null;
  /** The wash from the customer's wash wallet that pays for this one. */
  storedWashId?: number | null;
}

/** What has been chosen so far on the way to a wash. */
export interface WashSelections extends CleaningSelections {
  hasAttachments?: boolean | null;
}

export const _NO_WASH_SELECTIONS: WashSelections = {
  service: undefined,
  category: undefined,
  cleaningCategory: undefined,
  washType: undefined,
  addOns: undefined,
  // Its presence says that the vehicle's attachments limit the add-ons; the selections below lack it.
  hasAttachments: undefined,
  storedWashId: undefined,
};

export const _NO_INTERIOR_WASH_SELECTIONS: CleaningSelections = {
  service: undefined,
  category: undefined,
  cleaningCategory: EWashTypesCleaningCategory.Interior,
  washType: undefined,
  addOns: undefined,
  storedWashId: undefined,
};

export const _NO_DETAIL_WASH_SELECTIONS: CleaningSelections = {
  ..._NO_INTERIOR_WASH_SELECTIONS,
  cleaningCategory: EWashTypesCleaningCategory.Detail,
};
