import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { AddOn, WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { filterAddOnsForFleetAndMembers } from '@/features/wash-choice/addOnFilters';
import { useRetailWashApproachNav } from './checkout/useRetailWashApproachNav';

// What follows each choice. After the wash come the cleanings that the site sells beside it, and then the checkout.

const { SelectAddOns, SelectInteriorWash, SelectInteriorAddOns, SelectDetailWash, SelectDetailAddOns } =
  EAttendantWizardScreens;

/** Gives those of some add-ons that the customer at the lane may buy for their car. */
export function useGetOfferedAddOns() {
  const { isGuest } = useUserContextAttendantApp();
  const { isFleet, isFleetPayPerWash } = useAccountDataNullableAttendantApp();
  const { currentGarageVehicle } = useVehicleContextAttendantApp();
  return (addOns?: AddOn[] | null) =>
    filterAddOnsForFleetAndMembers(addOns ?? [], !!isFleet, !!isFleetPayPerWash, currentGarageVehicle, isGuest);
}

/** For a wash that was only just chosen, or else for the one that was chosen before. */
export function useNavAfterRetailWashSelection() {
  const { getAvailableAddOns, washSelections } = useGetWashContext();
  const getOfferedAddOns = useGetOfferedAddOns();
  const openInWizard = useOpenInWizard();
  const goOn = useNavAfterAddOnsSelection();

  return (justChosen?: WashTypeWithAddOns) => {
    const washType = justChosen ?? washSelections.washType;
    const hasAddOns = !!washType && getOfferedAddOns(getAvailableAddOns(washType)).length > 0;
    return hasAddOns ? openInWizard(SelectAddOns) : goOn();
  };
}

export function useNavAfterAddOnsSelection() {
  const { showInteriorPage } = useGetWashContext();
  const openInWizard = useOpenInWizard();
  const goOn = useNavAfterSkippedInterior();

  return () => (showInteriorPage ? openInWizard(SelectInteriorWash, { hideSkipButton: false }) : goOn());
}

export function useNavAfterInteriorWashSelection() {
  const { interiorWashSelections } = useGetWashContext();
  const goOn = useNavAfterInteriorAddOnsSelection();
  return useOpenAddOnsOf(interiorWashSelections.washType, SelectInteriorAddOns, goOn);
}

/** For whoever wants the car cleaned from outside alone. */
export function useNavAfterSkippedInterior() {
  const { showDetailPage } = useGetWashContext();
  const openInWizard = useOpenInWizard();
  const goToCheckout = useRetailWashApproachNav();
  return () => (showDetailPage ? openInWizard(SelectDetailWash) : goToCheckout());
}

export function useNavAfterInteriorAddOnsSelection() {
  const { showDetailPage, washSelections, interiorWashSelections } = useGetWashContext();
  const openInWizard = useOpenInWizard();
  const goToCheckout = useRetailWashApproachNav();
  const { washType } = washSelections;
  const isBoughtAlone = !washType || washType.id === interiorWashSelections.washType?.id;

  return () => (showDetailPage && !isBoughtAlone ? openInWizard(SelectDetailWash) : goToCheckout());
}

export function useNavAfterDetailWashSelection() {
  const { detailWashSelections } = useGetWashContext();
  const goOn = useNavAfterDetailAddOnsSelection();
  return useOpenAddOnsOf(detailWashSelections.washType, SelectDetailAddOns, goOn);
}

export const useNavAfterDetailAddOnsSelection = useRetailWashApproachNav;

function useOpenAddOnsOf(
  washType: WashTypeWithAddOns | null | undefined,
  screen: EAttendantWizardScreens.SelectInteriorAddOns | EAttendantWizardScreens.SelectDetailAddOns,
  goOn: () => unknown,
) {
  const hasAddOns = useGetOfferedAddOns()(washType?.availableAddOns).length > 0;
  const openInWizard = useOpenInWizard();
  return () => (hasAddOns ? openInWizard(screen) : goOn());
}
