import { compareTexts, EWashTypeServices, EWashTypesCleaningCategory } from '@/common';
import type { WashSelections } from '@/features/checkout/wash-selection/WashSelections';
import type { WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';

const { CarWash, DogWash, Vacuum, Detail: DetailService } = EWashTypeServices;
const { Exterior, ExteriorAndInterior, Interior, Detail } = EWashTypesCleaningCategory;

/** What a site's washes let the customer choose from, step by step. */
export const WashWizardService = { mapToServiceChoices, mapToCategories, mapToWashTypes, hasFullAttachmentSupport };

export type ServiceChoice = EWashTypeServices | EWashTypesCleaningCategory;

export function mapToServiceChoices(
  washTypes: WashTypeWithAddOns[],
  /** In the place of "Car Wash", the kinds of it. */
  offersCleaningCategories: boolean,
  isRemoteWash: boolean,
  /** A paused member gets a car wash, and beside it only what is free. */
  isPaused: boolean,
): ServiceChoice[] {
  const choices = washTypes
    .filter(washType => !isPaused || washType.service__c === CarWash || getIsFree(washType))
    .flatMap(({ cleaning_category__c, service__c }): ServiceChoice[] => {
      const choice = (offersCleaningCategories && cleaning_category__c) || service__c;
      return choice ? [choice] : [];
    })
    .filter(choice => choice !== Interior && choice !== Detail)
    .filter(choice => !isRemoteWash || !ONLY_ON_SITE.includes(choice));
  return sortDistinct(choices, [ExteriorAndInterior, Exterior, CarWash, Vacuum, DogWash]);
}

const ONLY_ON_SITE: ServiceChoice[] = [Vacuum, DogWash, DetailService];

/** What the server doesn't say isn't free. */
function getIsFree({ price__c, non_member_discount__c }: WashTypeWithAddOns) {
  if (price__c === undefined || non_member_discount__c === undefined) return false;
  return (price__c ?? 0) <= (non_member_discount__c ?? 0);
}

export function mapToCategories(
  washTypes: WashTypeWithAddOns[],
  cleaningCategory?: EWashTypesCleaningCategory | null,
): string[] {
  const categories = washTypes
    .filter(({ cleaning_category__c }) =>
      cleaningCategory ? cleaning_category__c === cleaningCategory : cleaning_category__c !== Interior,
    )
    .flatMap(({ washTypeCategory }) => washTypeCategory?.name ?? [])
    .filter(name => name !== 'Other');
  return sortDistinct(categories, ['Automatic', 'Self Service']);
}

/** In the site's order. Of several washes with one name the first stands for all. */
function mapToWashTypes(
  washTypes: WashTypeWithAddOns[],
  { category, hasAttachments, cleaningCategory, service }: WashSelections,
): WashTypeWithAddOns[] {
  const sorted = washTypes
    .filter(({ washTypeCategory }) => !category || washTypeCategory?.name === category)
    .filter(({ supports_accessories__c }) => !hasAttachments || supports_accessories__c)
    .filter(({ cleaning_category__c }) =>
      cleaningCategory
        ? cleaning_category__c === cleaningCategory
        : cleaning_category__c !== Interior && cleaning_category__c !== Detail,
    )
    .filter(({ service__c }) => !service || service__c === service)
    .sort((one, other) => comparePositions(one.ordinal__c, other.ordinal__c));
  return sorted.filter(({ name }, index) => sorted.findIndex(washType => washType.name === name) === index);
}

/** Whether the question for attachments makes no difference. */
function hasFullAttachmentSupport(washTypes: WashTypeWithAddOns[], category?: string | null): boolean {
  return washTypes
    .filter(({ washTypeCategory }) => washTypeCategory?.name === category)
    .every(({ supports_accessories__c }) => supports_accessories__c);
}

/** Texts that have a place of their own come first, the others by their text. */
function sortDistinct<Text extends string>(texts: Text[], places: readonly Text[]): Text[] {
  const placeOf = getManualSorter(places);
  return [...new Set(texts)].sort(
    (one, other) => comparePositions(placeOf(one), placeOf(other)) || compareTexts(one, other),
  );
}

function getManualSorter<Value>(values: readonly Value[]) {
  return (value: Value) => (values.includes(value) ? values.indexOf(value) : undefined);
}

/** Whatever has no position comes last. */
function comparePositions(one?: number | null, other?: number | null) {
  if (one == null || other == null) return Number(one == null) - Number(other == null);
  return one - other;
}
