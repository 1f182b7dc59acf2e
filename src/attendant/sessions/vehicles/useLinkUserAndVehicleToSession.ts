import { useServed } from '@/attendant/acting-for/ServedContext';
import { useStillServed } from '@/attendant/acting-for/useStillServed';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { useModal, useTunnelSessionManagementApi } from '@/core';

export interface SessionLink {
  tunnelSessionId: string;
  /** Without one the session keeps its customer. */
  userId?: string;
  vehicleId?: number | null;
}

interface LinkOptions {
  /** A sale goes on without the link, and staff are told. Without a sale they also go back to the car. */
  isSale?: boolean;
}

/** Tells the server whose a car at the lane is. It answers whether that was done, and never fails. */
export function useLinkUserAndVehicleToSession() {
  const { post } = useTunnelSessionManagementApi();
  const { setVehicleId } = useVehicleContextAttendantApp();
  const { getServed } = useServed();
  const { showError } = useModal();
  const openInWizard = useOpenInWizard();
  const remember = useStillServed('signup');

  return async (link: SessionLink, { isSale = false }: LinkOptions = {}) => {
    const isStillServed = remember();
    const send = () => post('link-user-and-vehicle', link);
    const isLinked = await send()
      .catch(send)
      .then(
        () => true,
        () => false,
      );

    if (!isStillServed()) return isLinked;
    if (isLinked) {
      // The car of somebody else comes with its owner, as soon as the session's new record is there.
      const isOwn = !link.userId || link.userId === getServed().customer?.userId;
      if (link.vehicleId && isOwn) setVehicleId(link.vehicleId);
      return true;
    }
    showError(LINK_FAILED);
    if (!isSale) {
      openInWizard(EAttendantWizardScreens.Home, { washCompleteData: undefined, showSessionStatusPicker: false });
    }
    return false;
  };
}

const LINK_FAILED =
  'We were unable to link this session to the user and vehicle. Try manually linking this session or contact support';
