import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useGetContactPhoneNumber } from '@/attendant/acting-for/details/useGetContactPhoneNumber';
import type { Served } from '@/attendant/acting-for/Served';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useRemoveVehicleAttendantApp } from '@/attendant/acting-for/useRemoveVehicleAttendantApp';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { ECheckoutStatus } from '@/attendant/wizard/ECheckoutStatus';
import { useOnChange } from '@/core';
import { useReturns } from '@/ui';
import { useWizardHomeRoute } from './useWizardHomeRoute';

/** Whoever comes to a home screen has finished with the sale before, unless its route says that it goes on. */
export function useNextSale(refreshSessions?: () => unknown) {
  const { params, forget } = useWizardHomeRoute();
  const {
    selectedTunnelSession: selected,
    isSelectedSessionAwaited,
    loadingMemberData,
    retryPaymentMethod,
    retrySelectedMemberData,
    setSelectedTunnelSessionId,
  } = useTunnelSessionsContext();
  const { resetAttendantWizard, mergeCustomerInfo, setCheckoutStatus } = useAttendantWizardContext();
  const { setVehicleId } = useVehicleContextAttendantApp();
  const { removeSkippedVehicleInStorage } = useRemoveVehicleAttendantApp();
  const { getServed } = useServed();
  const { hasAccount } = useUserContextAttendantApp();
  const { phoneNumber } = useGetContactPhoneNumber(selected?.sessionData.contactId);
  useLeftCar();

  const goOn = () => {
    mergeCustomerInfo({ phoneNumber, name: undefined, zipCode: undefined, email: undefined });
    // Whoever has an account isn't asked to open another one.
    if (!hasAccount) setCheckoutStatus(ECheckoutStatus.Guest);
    forget('preserveContext');
  };

  const begin = () => {
    const { vehicleId } = selected?.vehicleData ?? {};
    if (selected && !isServed(selected, getServed())) setSelectedTunnelSessionId(selected.sessionData.id);
    else if (vehicleId) setVehicleId(Number(vehicleId));
    removeSkippedVehicleInStorage().catch(() => {
      // Reported by the request. The car then stays on the account, where it can be removed by hand.
    });
    resetAttendantWizard(!selected && !isSelectedSessionAwaited);
    // For a car that has just been chosen all this is on the way.
    if (selected && !loadingMemberData) {
      refreshSessions?.();
      retryPaymentMethod();
      retrySelectedMemberData();
    }
  };

  const returns = useReturns();
  const knownSale = useRef<number>(undefined);
  useOnChange(() => {
    if (!returns) return;
    const hasBegun = params.sale === getServed().sale && params.sale !== knownSale.current;
    if (params.preserveContext) goOn();
    else if (!hasBegun) begin();
    knownSale.current = params.sale;
  }, [returns]);
}

/** Somebody else may have been looked up since the car was chosen, or another account of its customer. */
function isServed({ userData, vehicleData }: TunnelSession, { customer }: Served) {
  const isSamePerson = (userData.userId || undefined) === customer?.userId;
  return isSamePerson && (!vehicleData.accountId || vehicleData.accountId === customer?.accountId);
}

/** When the car on the screen drives off, or never comes, nothing more may be sold to its customer from there. */
function useLeftCar() {
  const navigation = useNavigation();
  const { selectedTunnelSession, isSelectedSessionAwaited } = useTunnelSessionsContext();
  const { resetAttendantWizard } = useAttendantWizardContext();
  const { served, getServed } = useServed();
  const id = isSelectedSessionAwaited ? served.sessionId : selectedTunnelSession?.sessionData.id;
  const shownBefore = useRef(id);

  useOnChange(() => {
    const hasLeft = !id && shownBefore.current && getServed().sessionId === shownBefore.current;
    shownBefore.current = id;
    if (hasLeft && navigation.isFocused()) resetAttendantWizard(true);
  }, [id]);
}
