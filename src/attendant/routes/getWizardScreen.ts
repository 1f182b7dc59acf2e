import { navigationRef } from '@/core';
import { EAttendantAppScreen } from './EAttendantAppScreen';
import type { EAttendantWizardScreens } from './EAttendantWizardScreens';

/** The screen of the wizard that is in front, if the wizard is. */
export function getWizardScreen() {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const top = root?.routes[root.index];
  if (top?.name !== EAttendantAppScreen.AttendantWizard) return undefined;
  return top.state?.routes[top.state.index ?? 0]?.name as EAttendantWizardScreens | undefined;
}
