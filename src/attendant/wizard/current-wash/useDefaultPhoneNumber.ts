import { useGetContactPhoneNumber } from '@/attendant/acting-for/details/useGetContactPhoneNumber';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';

/** Where texts for the customer at the lane go, unless they name another phone. */
export function useDefaultPhoneNumber() {
  const { isGuest, impersonatedUserZudContext } = useUserContextAttendantApp();
  const { customerInfo } = useAttendantWizardContext();
  const { selectedTunnelSession } = useTunnelSessionsContext();
  const { phoneNumber } = useGetContactPhoneNumber(selectedTunnelSession?.sessionData.contactId);

  if (isGuest) return customerInfo.phoneNumber || phoneNumber;
  return impersonatedUserZudContext?.mobileUser.phone_number__c || undefined;
}
