import { EWashTypeServices, EWashTypesCleaningCategory } from '@/common';
import { DevLogger, useBrandingContext, useImpersonationModeHelpers, useModal } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { EWashWizardRouteNames } from '@/customer/routes/EWashWizardRouteNames';
import { openWashTab } from '@/customer/routes/openWashTab';
import { useWish } from '@/customer/wash-tab/useWish';
import { openWashWizard } from '@/customer/wash-wizard/openWashWizard';
import { useFleetRemoteWashValidation } from '@/customer/wash-wizard/useFleetRemoteWashValidation';
import { useOrderWash } from '@/customer/wash-wizard/useOrderWash';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { WashSelections } from '@/features/checkout/wash-selection/WashSelections';
import type { WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import type { Site } from '@/features/locations/Site';
import { useGetShowAttachmentScreen } from '@/features/wash-choice/useGetShowAttachmentScreen';
import { mapToCategories, type ServiceChoice } from '@/features/wash-choice/WashWizardService';
import { BONUS_WASH_TYPE_NAME } from '@/features/wash-codes/code-screen/useWashCodeData';
import { useAction, useFetchDataDynamic } from '@/ui';

const { CarWash, DogWash, Vacuum } = EWashTypeServices;
const { Exterior, ExteriorAndInterior } = EWashTypesCleaningCategory;
const { HaveAttachments, MemberWashCodeNotAllowed, SelectWashCategory, SelectWashType } = EWashWizardRouteNames;

/** What a press on each of a site's services does. */
export function useHandleServiceClicks(location: Site) {
  const { washData, isRemoteWash, ...wash } = useGetWashContext();
  const { validateIsRemoteWashPurchaseAllowed } = useFleetRemoteWashValidation();
  const { payPerWash } = useWish();
  const mustAskStaff = useMustAskStaff(location);
  const getShowAttachmentScreen = useGetShowAttachmentScreen();
  const { orderWash, isOrdering } = useOrderWash();
  const { showError } = useModal();

  /** Nothing is left of a wash that was chosen before, and given up. */
  const startWith = (selections: WashSelections) => {
    wash.resetWashSelections(selections);
    wash.resetInteriorWashSelections();
    wash.resetDetailWashSelections();
  };

  const handleCarWashClick = (cleaningCategory?: EWashTypesCleaningCategory) => {
    if (!washData) return DevLogger.log('Wizard data should be defined');
    if (mustAskStaff) return openWashWizard({ screen: MemberWashCodeNotAllowed, params: undefined });

    const categories = mapToCategories(washData, cleaningCategory);
    if (!categories.length) showError(NO_CATEGORIES, undefined, () => openWashTab('SelectService', { location }));

    const [category, ...others] = categories;
    const isOnlyOne = category !== undefined && !others.length;
    startWith({ service: CarWash, cleaningCategory, ...(isOnlyOne && { category }) });

    const afterCategory = () => (getShowAttachmentScreen(category ?? '') ? HaveAttachments : SelectWashType);
    openWashWizard({ screen: isOnlyOne ? afterCategory() : SelectWashCategory, params: undefined });
  };

  const order = async (washType: WashTypeWithAddOns, selections: WashSelections) => {
    startWith({ ...selections, washType });
    if (isRemoteWash && !validateIsRemoteWashPurchaseAllowed()) return;
    await orderWash({ washType, locationExtId: location.external_id__c });
  };

  const orderService = useAction(async (service: EWashTypeServices) => {
    const [washType, ...others] = washData?.filter(({ service__c }) => service__c === service) ?? [];
    if (!washType) throw new Error(`Should have wash type with service name '${service}'`);
    if (others.length) DevLogger.log(`Can't have more than 1 wash types with service name '${service}'`);
    await order(washType, { service });
  }, NO_CODE);

  const orderBonus = useAction(async () => {
    if (!washData) return DevLogger.log('Wizard data should be defined');
    const washType = washData.find(({ name }) => name === BONUS_WASH_TYPE_NAME);
    if (!washType) throw new Error("Couldn't find bonus wash type");
    await order(washType, { service: CarWash, category: 'Self Service' });
  }, NO_CODE);

  const handlers: Partial<Record<ServiceChoice, () => unknown>> = {
    [Exterior]: () => handleCarWashClick(Exterior),
    [ExteriorAndInterior]: () => handleCarWashClick(ExteriorAndInterior),
    [CarWash]: () => handleCarWashClick(),
    [Vacuum]: () => orderService.run(Vacuum),
    [DogWash]: () => orderService.run(DogWash),
  };

  return {
    onPress: (choice: ServiceChoice) => handlers[choice] ?? (() => {}),
    handleCarWashClick,
    handleBonusWashClick: orderBonus.run,
    handleNotAtLocationClick() {
      if (!isRemoteWash) openWashTab('LocationNotFound', { payPerWash });
      else if (validateIsRemoteWashPurchaseAllowed()) openWashTab('RwSelectLocation');
    },
    initiatingCheckout: isOrdering,
  };
}

const NO_CATEGORIES = 'No valid wash types in this cleaning category, please see a team member for assistance';
const NO_CODE = 'We are having trouble generating a wash code. Please contact support if this issue persists.';

/** Some sites hand out the washes of their members themselves. */
function useMustAskStaff({ allow_members_to_pull_wash_codes_override: siteAllowsCodes }: Site) {
  const { freeWashes } = useGetWashContext().memberWashStatuses;
  const { info } = useBrandingContext();
  const { isEmployee, isFleetChargePerUser } = useAccountData();
  const { isAppMode } = useImpersonationModeHelpers();
  const { data } = useFetchDataDynamic<{ active?: boolean | null }>('employeeConfiguration', null, {
    handleInitialDataLoad: isEmployee,
  });

  const isActiveEmployee = isEmployee && data?.[0]?.active === true;
  const mayPullCodes = siteAllowsCodes ?? info?.allow_members_to_pull_wash_codes ?? true;
  return freeWashes.hasFreeWash && isAppMode && !mayPullCodes && !isFleetChargePerUser && !isActiveEmployee;
}
