import { useState } from 'react';
import type { UserLookupResult } from '@/attendant/lookup/UserLookupResult';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useAttendantUserLookupApi, useErrorHandler, useModal, useTunnelSessionCorrectionApi } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useOneAtATime } from '@/ui';

export enum ELicensePlateView {
  ScanLookup,
  Form,
  Results,
}

export type QuickFix = ReturnType<typeof useQuickFixLicensePlate>;

interface Plate {
  licensePlateNumber: string;
  licensePlateState: string;
}

/** Finds out whose the plate is, and gives the selected car's visit to them. */
export function useQuickFixLicensePlate(onClose: () => void) {
  const { selectedTunnelSession, refreshTunnelSession, retrySelectedMemberData } = useTunnelSessionsContext();
  const { currentLocation } = useLocationContext();
  const { post: lookUp } = useAttendantUserLookupApi();
  const { post: correct } = useTunnelSessionCorrectionApi();
  const { showLoadingWithText, closeLoading } = useModal();
  const handleError = useErrorHandler();
  const { isBusy: submitting, run } = useOneAtATime();

  const { licensePlateNumber, licensePlateState } = selectedTunnelSession?.vehicleData ?? {};
  const [view, setView] = useState(ELicensePlateView.Form);
  const [savedFormValues, saveFormValues] = useState<Plate>({
    licensePlateNumber: licensePlateNumber ?? '',
    licensePlateState: licensePlateState || currentLocation?.state__c || '',
  });
  const [sortedUsers, setSortedUsers] = useState<UserLookupResult[]>([]);

  const update = (action: () => Promise<unknown>) =>
    run(() => {
      showLoadingWithText('Updating Session');
      return action().finally(closeLoading);
    });

  /** Whatever becomes of the change, the dialog closes. */
  const change = async (send: (tunnelSessionId: string) => Promise<unknown>) => {
    const tunnelSessionId = selectedTunnelSession?.sessionData.id;
    const sendAndRefresh = async () => {
      if (!tunnelSessionId) throw new Error('There is no car to correct.');
      await send(tunnelSessionId);
      await refreshTunnelSession(tunnelSessionId).catch(() => {
        // Reported by the request. The list hears of the change anyway.
      });
      await retrySelectedMemberData();
    };
    await sendAndRefresh().catch((error: unknown) => handleError(error, 'Failed to save updates to session.'));
    onClose();
  };

  const giveToMember = ({ external_id__c: userId, vehicle_id: vehicleId }: UserLookupResult) =>
    change(async tunnelSessionId => {
      if (!vehicleId) throw new Error(`The customer ${userId} was found without a vehicle.`);
      await correct('correct-user-and-vehicle', { tunnelSessionId, userId, vehicleId });
    });

  const giveToGuest = (plate: Plate) =>
    change(async tunnelSessionId => {
      await correct('correct-user-and-vehicle-to-guest', { tunnelSessionId });
      if (!plate.licensePlateNumber || !plate.licensePlateState) return;
      await correct('correct-license-plate', {
        tunnelSessionId,
        requestedLicensePlateState: plate.licensePlateState,
        requestedLicensePlateNumber: plate.licensePlateNumber,
      });
    });

  const giveToOwner = async (plate: Plate, users: UserLookupResult[] = []) => {
    const [exact, ...others] = users.filter(
      ({ license_plate_number, license_plate_state }) =>
        license_plate_number === plate.licensePlateNumber && license_plate_state === plate.licensePlateState,
    );
    if (!users.length) return giveToGuest(plate);
    if (exact && !others.length) return giveToMember(exact);
    setSortedUsers(users);
    setView(ELicensePlateView.Results);
  };

  return {
    view,
    setView,
    submitting,
    savedFormValues,
    sortedUsers,
    mergeFormState: (values: Partial<Plate>) => saveFormValues(saved => ({ ...saved, ...values })),

    handleLicensePlateSubmitted(plate: Plate) {
      saveFormValues(plate);
      return update(() =>
        lookUp<UserLookupResult[] | undefined>('lookup-users-by-license-plate', { ...plate, exactMatch: true }).then(
          users => giveToOwner(plate, users),
          (error: unknown) => handleError(error, 'License plate lookup failed.'),
        ),
      );
    },
    handleMemberSelected: (member: UserLookupResult) => update(() => giveToMember(member)),
    handleContinueAsGuest: () => update(() => giveToGuest(savedFormValues)),
  };
}
