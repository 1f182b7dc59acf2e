import type { PropsWithChildren } from 'react';
import { useBrandingContext, useImpersonationModeHelpers, useLatestRequest } from '@/core';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useMergeState } from '@/ui';
import { type WashWizardSession, WashWizardSessionContextProvider } from './WashWizardSessionContext';

type SessionState = Pick<WashWizardSession, 'wizardLocation' | 'isRemoteWash' | 'checkoutSessionId' | 'initialized'>;

export function WashWizardSessionProvider({ children }: PropsWithChildren) {
  const { currentLocation } = useLocationContext();
  const { isGuestMode } = useImpersonationModeHelpers();
  const sellsRemoteWashes = !!useBrandingContext().info?.allow_remote_wash;
  const vehicleId = useGarageContext().selectedVehicle?.id;

  const { state, mergeState } = useMergeState<SessionState>({
    isRemoteWash: false,
    initialized: false,
  });
  const sessions = useLatestRequest(state.checkoutSessionId, vehicleId, state.wizardLocation?.id);
  const here = { wizardLocation: currentLocation, isRemoteWash: sellsRemoteWashes && !currentLocation && !isGuestMode };

  return (
    <WashWizardSessionContextProvider
      value={{
        ...state,
        setInitialized: initialized => mergeState({ initialized }),
        initializeSession: checkoutSessionId => mergeState({ initialized: false, checkoutSessionId, ...here }),
        followCustomer: () => mergeState(here),
        setRemoteWashLocation(wizardLocation) {
          if (!state.isRemoteWash) throw new Error('Can only set location if remote wash');
          mergeState({ wizardLocation });
        },
        joinSession: () => sessions.join(),
      }}
    >
      {children}
    </WashWizardSessionContextProvider>
  );
}
