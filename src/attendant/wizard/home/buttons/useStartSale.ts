import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { EWashTypesCleaningCategory } from '@/common';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';

/** The ways into the sale of a cleaning. */
export function useStartSale() {
  const wash = useGetWashContext();
  const navigation = useAttendantWizardNavigation();

  return {
    startWash() {
      wash.setInitialPromoCode(null);
      wash.setPromoValidForWashTypeIds(null);
      wash.setSkipToCheckout(false);
      wash.setIsPromotionalFormCode(false);
      // It never fails.
      wash.refreshWizard();
      navigation.navigate(EAttendantWizardScreens.CleaningCategory);
    },
    startInterior() {
      wash.mergeWashSelections({ cleaningCategory: EWashTypesCleaningCategory.Interior });
      navigation.navigate(EAttendantWizardScreens.SelectInteriorWash, { hideSkipButton: true });
    },
    startDetail() {
      wash.mergeWashSelections({ cleaningCategory: EWashTypesCleaningCategory.Detail });
      navigation.navigate(EAttendantWizardScreens.SelectDetailWash);
    },
  };
}
