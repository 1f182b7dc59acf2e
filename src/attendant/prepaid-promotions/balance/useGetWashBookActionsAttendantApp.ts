import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import type { ZudAction } from '@/ui';

export function useGetWashBookActionsAttendantApp() {
  const navigation = useAttendantWizardNavigation();

  const actions: ZudAction[] = [
    {
      label: 'Purchase New Physical Wash Book',
      mode: 'principal-action',
      onPress: () => navigation.navigate(EAttendantWizardScreens.WashBooks),
    },
    {
      label: 'Lookup Wash Book Balance',
      mode: 'principal-action',
      onPress: () => navigation.navigate(EAttendantWizardScreens.WashBooksLookupBalance),
    },
  ];
  return { actions };
}
