import { useAppModeContext, useBrandingContext } from '@/core';

/** Gives the step into the attendant app, for tenants that have it in their menu. */
export function useHandleAttendantModeNav() {
  const { moreMenuOptions } = useBrandingContext();
  const { enterAttendantMode } = useAppModeContext();

  return () => {
    if (moreMenuOptions.some(({ name }) => name === 'AttendantMode')) enterAttendantMode();
  };
}
