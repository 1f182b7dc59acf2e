import { openWashTab } from '@/customer/routes/openWashTab';

/** Gives the way to a wash whose kind the customer has yet to choose. */
export function useGoToInitialWashScreen() {
  return goToInitialWashScreen;
}

/** Always the same function: lists whose rows lead there would be drawn anew with each other one. */
const goToInitialWashScreen = () => openWashTab('Initial', { autoSelectWashService: false });
