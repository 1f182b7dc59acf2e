import { EWashTypesCleaningCategory } from '@/common';
import type { WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { mapToCategories } from './WashWizardService';

/** Which steps the washes of a site call for. */
export function getWizardPages(washData?: WashTypeWithAddOns[] | null) {
  const sells = (category: EWashTypesCleaningCategory) =>
    !!washData?.some(({ cleaning_category__c }) => cleaning_category__c === category);
  const showCleaningCategoryPage = sells(EWashTypesCleaningCategory.ExteriorAndInterior);

  return {
    showCleaningCategoryPage,
    showInteriorPage: !showCleaningCategoryPage && sells(EWashTypesCleaningCategory.Interior),
    showDetailPage: sells(EWashTypesCleaningCategory.Detail),
    showWashTypeCategoryPage: !!washData && mapToCategories(washData).length > 1,
  };
}
