import { useServed } from '@/attendant/acting-for/ServedContext';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { EWashTypesCleaningCategory } from '@/common';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';

/** The ways into the sale of a cleaning. */
export function useStartSale() {
  const wash = useGetWashContext();
  const { showHasAttachments } = useAttendantWizardContext();
  const { served, getServed } = useServed();
  const navigation = useAttendantWizardNavigation();

  /** The first screen that has something to ask. The first of all finds that out where it isn't known yet. */
  const getFirstStep = () => {
    const isKnown = wash.washData && getServed().sale === served.sale;
    if (!isKnown || wash.showCleaningCategoryPage) return EAttendantWizardScreens.CleaningCategory;
    return showHasAttachments ? EAttendantWizardScreens.HaveAttachments : EAttendantWizardScreens.SelectWash;
  };

  return {
    startWash() {
      wash.setInitialPromoCode(null);
      wash.setPromoValidForWashTypeIds(undefined);
      wash.setSkipToCheckout(false);
      wash.setIsPromotionalFormCode(false);
      // It never fails.
      wash.refreshWizard();
      navigation.navigate(getFirstStep());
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
