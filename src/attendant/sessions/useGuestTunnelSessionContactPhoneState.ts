import { useGetContactPhoneNumber } from '@/attendant/acting-for/details/useGetContactPhoneNumber';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useTunnelSessionsContext } from './TunnelSessionsContext';

/** Whether somebody whom staff serve as the guest is known to the site all the same, and by which phone. */
export function useGuestTunnelSessionContactPhoneState() {
  const { isGuest, impersonatedUserZudContext } = useUserContextAttendantApp();
  const { selectedTunnelSession } = useTunnelSessionsContext();
  const guestContactId = isGuest ? impersonatedUserZudContext?.mobileUser.contact_id : undefined;
  const sessionContactId = selectedTunnelSession?.sessionData.contactId;
  const { phoneNumber, loadingContactPhoneNumber } = useGetContactPhoneNumber(sessionContactId);

  const tunnelSessionHasLinkedCustomer =
    !!guestContactId && !!sessionContactId && String(guestContactId) !== String(sessionContactId);
  const sessionContactHasPrimaryPhone = !loadingContactPhoneNumber && !!phoneNumber?.trim();
  return {
    guestContactId,
    sessionContactId,
    tunnelSessionHasLinkedCustomer,
    sessionContactPrimaryPhone: phoneNumber,
    loadingContactPhoneNumber,
    sessionContactHasPrimaryPhone,
    tunnelSessionContactReadyForCheckout: tunnelSessionHasLinkedCustomer && sessionContactHasPrimaryPhone,
  };
}
