import { useStillServed } from '@/attendant/acting-for/useStillServed';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { ELegacyMemberMigrationId } from '@/common';
import { useBrandingContext, useTunnelSessionCorrectionApi } from '@/core';
import type { PosPlan } from '@/features/legacy-migration/PosPlan';
import { useClosestLocation } from '@/features/locations/useClosestLocation';
import { useAction } from '@/ui';

/** The member gets their wash with the plan as it is in the earlier system. */
export function useLinkSessionToPlan(posPlan: PosPlan) {
  const { post } = useTunnelSessionCorrectionApi();
  const { selectedTunnelSession } = useTunnelSessionsContext();
  const strategy = useBrandingContext().info?.legacy_member_migration_strategy_id;
  const { closestLocation } = useClosestLocation();
  const openInWizard = useOpenInWizard();
  const remember = useStillServed();

  const { licensePlateNumber, licensePlateState } = selectedTunnelSession?.vehicleData ?? {};
  const link = useAction(async () => {
    const isStillServed = remember();
    await post('correct-legacy-license-plate', {
      tunnelSessionId: selectedTunnelSession?.sessionData.id,
      posPlanImportedId: posPlan.id,
      requestedLicensePlateState: licensePlateState,
      requestedLicensePlateNumber: licensePlateNumber,
    });
    if (!isStillServed()) return;
    openInWizard(EAttendantWizardScreens.Home, { washCompleteData: undefined, showSessionStatusPicker: false });
  }, 'Failed to link session and get wash');
  const refuse = useAction(() => {
    throw new Error('Tunnel session must be selected to link session and get wash');
  });

  return {
    isOffered:
      !!strategy &&
      strategy !== ELegacyMemberMigrationId.None &&
      !!closestLocation?.allow_attendant_pos_legacy_plate_override &&
      !posPlan.zud_corrected_license_plate_number &&
      !posPlan.zud_corrected_license_plate_state,
    isBusy: link.isBusy,
    run: () => (selectedTunnelSession ? link : refuse).run(),
  };
}
