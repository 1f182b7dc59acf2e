import { useInteriorSessionsContext } from '@/attendant/sessions/lists/InteriorSessionsContext';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { EAttendantModeWizardOptionKey as EKey } from '@/common';
import { useBrandingContext } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { SessionButton } from './SessionButton';
import {
  getShowBailOut,
  getShowPurchaseDetail,
  getShowPurchaseInterior,
  getShowRemoveInteriorSession,
  getShowRewash,
  getShowStartNewSession,
} from './showRules';

interface SessionButtonPresses {
  isInteriorSession: boolean;
  onPressRewash: () => void;
  onPressBailout: () => void;
  onPressStartNewSession: () => void;
  onPressRemoveInteriorSession: () => void;
  onPressPurchaseInterior: () => void;
  onPressPurchaseDetail: () => void;
}

/** What can be done for a car where it stands at present. */
export function useSessionButtonsBySessionStatus({
  isInteriorSession: isInterior,
  ...presses
}: SessionButtonPresses): SessionButton[] {
  const { selectedTunnelSession: session } = useTunnelSessionsContext();
  const { washStatus } = useInteriorSessionsContext();
  const { attendantModeConfiguration, attendantWizardOptions } = useBrandingContext();
  const offersInterior = !!useLocationContext().currentLocation?.offers_interior_services;
  const { showDetailPage: offersDetail } = useGetWashContext();

  const activityStatusId = session?.sessionData.activityStatusId;
  const rewashMinutes = attendantModeConfiguration?.allowed_rewash_window_minutes;
  const isActive = (wanted: EKey) => !!attendantWizardOptions.findLast(({ key }) => key === wanted)?.active;

  return [
    {
      key: EKey.PurchaseInterior,
      label: 'Purchase Interior',
      active: getShowPurchaseInterior(isInterior, session, offersInterior, isActive(EKey.PurchaseInterior)),
      onPress: presses.onPressPurchaseInterior,
    },
    {
      key: EKey.PurchaseDetail,
      label: 'Purchase Detail',
      active: getShowPurchaseDetail(isInterior, session, offersDetail, isActive(EKey.PurchaseDetail)),
      onPress: presses.onPressPurchaseDetail,
    },
    {
      key: EKey.BailOut,
      label: 'Bail Out',
      active: getShowBailOut(isInterior, session, activityStatusId),
      onPress: presses.onPressBailout,
    },
    {
      key: EKey.Rewash,
      label: 'Rewash',
      active: getShowRewash(isInterior, session, activityStatusId, rewashMinutes),
      onPress: presses.onPressRewash,
    },
    {
      key: EKey.StartNewSession,
      label: 'Start New Session',
      active: getShowStartNewSession(isInterior, session),
      onPress: presses.onPressStartNewSession,
    },
    {
      key: EKey.RemoveInteriorSession,
      label: 'Remove',
      active: getShowRemoveInteriorSession(isInterior, session, washStatus),
      onPress: presses.onPressRemoveInteriorSession,
    },
  ].map(button => ({ ...button, mode: 'white' }));
}
