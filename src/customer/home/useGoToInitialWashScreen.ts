import { openWashTab } from '@/customer/wash-tab/openWashTab';

/** Gives the way to a wash whose kind the customer has yet to choose. */
export function useGoToInitialWashScreen() {
  return () => openWashTab('Initial', { autoSelectWashService: false });
}
