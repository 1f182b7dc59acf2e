import { initializeContext } from '@/core';
import type { Site } from '@/features/locations/Site';
import type { MemberWashStatuses } from './MemberWashStatuses';
import type { WashAmountDue } from './WashAmountDue';
import type { CleaningSelections, WashSelections } from './WashSelections';
import type { AddOn, WashTypeWithAddOns } from './WashTypeWithAddOns';

/**
 * One wash purchase on its way from the choice of a site to the checkout. The customer's wizard and the attendant's wash
 * selection each provide it, so that the screens between work in both.
 */
export interface GetWashContextValue {
  /** The site that the wash is for. */
  wizardLocation?: Site | null;
  /** Whether the wash is bought away from the site. */
  isRemoteWash: boolean;
  /** The washes on offer at the site, once they are known. */
  washData?: WashTypeWithAddOns[] | null;
  refreshWashData: () => Promise<unknown>;
  /** Starts the selection afresh. */
  refreshWizard: () => Promise<unknown>;
  loading: boolean;

  // Merging overwrites the given fields only. Resetting leaves the empty selections with the given fields.
  washSelections: WashSelections;
  mergeWashSelections: (selections: WashSelections) => void;
  resetWashSelections: (selections?: WashSelections) => void;
  interiorWashSelections: CleaningSelections;
  mergeInteriorWashSelections: (selections: CleaningSelections) => void;
  resetInteriorWashSelections: (selections?: CleaningSelections) => void;
  detailWashSelections: CleaningSelections;
  mergeDetailWashSelections: (selections: CleaningSelections) => void;
  resetDetailWashSelections: (selections?: CleaningSelections) => void;

  /** The add-ons that may be offered with a wash. */
  getAvailableAddOns: (washType: WashTypeWithAddOns) => AddOn[];
  /** The add-ons of the selected wash. */
  addOnData: { includedAddOns?: AddOn[] | null; availableAddOns?: AddOn[] | null };
  /** By a wash type's external id, the add-ons (by id) that the site doesn't sell together. */
  invalidCombinationsByWashType?: Record<string, number[][]> | null;
  memberWashStatuses: MemberWashStatuses;
  /** The washes that the customer's plan pays for while a free one is left, the plan's own first. */
  planWashIds: number[];

  /** What the checkout costs, once the server has asked for a payment. */
  amountDue?: WashAmountDue | null;
  setAmountDue: (amountDue: WashAmountDue | null | undefined) => void;

  /** A code that came with a link, to be applied at the checkout. */
  initialPromoCode?: string | null;
  setInitialPromoCode: (code: string | null | undefined) => void;
  /** Limits the attendant's offer to the washes that a promotion is for. */
  promoValidForWashTypeIds?: number[] | null;
  setPromoValidForWashTypeIds: (washTypeIds: number[] | null | undefined) => void;
  /** Takes the attendant from the wash straight to the checkout. */
  skipToCheckout: boolean;
  setSkipToCheckout: (skip: boolean) => void;
  isPromotionalFormCode: boolean;
  setIsPromotionalFormCode: (isPromotionalFormCode: boolean) => void;

  // The steps that the site's washes call for.
  showCleaningCategoryPage: boolean;
  showInteriorPage: boolean;
  showDetailPage: boolean;
  showWashTypeCategoryPage: boolean;

  /** The lane that the attendant sends an interior cleaning to. Only staff choose one. */
  requestedInteriorLaneId?: string | null;
  setRequestedInteriorLaneId?: (laneId: string | null | undefined) => void;
}

export const [GetWashContext, useGetWashContext, GetWashContextProvider] =
  initializeContext<GetWashContextValue>('Get a wash');
