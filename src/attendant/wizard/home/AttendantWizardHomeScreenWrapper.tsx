import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { EAttendantAppScreen } from '@/attendant/routes/EAttendantAppScreen';
import { useAttendantAppNavigation } from '@/attendant/routes/useAttendantNavigation';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import {
  AttendantWizardLayoutWithPadding,
  type ReplaceVariables,
} from '@/attendant/wizard/layout/AttendantWizardLayout';
import { escapeHtml } from '@/common';
import { useBrandingContext, useModal } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { AfterSaleModal } from './AfterSaleModal';
import { useMainSessionButton } from './buttons/useMainSessionButton';
import { useAttendantWizardHomeScreenDynamicText } from './useAttendantWizardHomeScreenDynamicText';
import { useNextSale } from './useNextSale';

type AttendantWizardHomeScreenWrapperProps = PropsWithChildren<{
  isInteriorSession?: boolean;
  refreshSessions?: () => unknown;
}>;

/** What both home screens have in common: between two sales one ends and the next begins. */
export function AttendantWizardHomeScreenWrapper({
  children,
  isInteriorSession = false,
  refreshSessions,
}: AttendantWizardHomeScreenWrapperProps) {
  useNextSale(refreshSessions);
  useLeaveWithoutLocation();

  return (
    <AttendantWizardLayoutWithPadding
      {...useAttendantWizardHomeScreenDynamicText()}
      replaceVariables={useReplaceVariables()}
      footerContent={useMainSessionButton(isInteriorSession)}
    >
      {children}
      <AfterSaleModal />
    </AttendantWizardLayoutWithPadding>
  );
}

function useReplaceVariables(): ReplaceVariables {
  const { info } = useBrandingContext();
  const { selectedTunnelSession, selectedMemberData } = useTunnelSessionsContext();

  return (text, isHtml) => {
    // Functions, so that a "$" in a name stays one.
    const write = (value?: string | null) => () => (isHtml ? escapeHtml(value ?? '') : (value ?? ''));
    return (
      text
        .replace('[BusinessName]', write(info?.name))
        .replace('[UserName]', write(selectedTunnelSession?.userData.name))
        .replace('[LastWashType]', write(selectedMemberData?.lastWashType))
        // Where a name is missing, neither two blanks nor one before a comma may stay, nor the comma before the name.
        .replace(/\s{2,}/g, ' ')
        .replace(/,?\s([.,;!?])/g, '$1')
    );
  };
}

/** Everything here is sold at a site. */
function useLeaveWithoutLocation() {
  const { closestLocationByGeoLocation, loadingClosestLocationByGeoLocation } = useLocationContext();
  const { showError } = useModal();
  const navigation = useAttendantAppNavigation();
  const isNowhere = !loadingClosestLocationByGeoLocation && !closestLocationByGeoLocation?.external_id__c;

  const leave = useEffectEvent(() => navigation.navigate(EAttendantAppScreen.Home));
  const tell = useEffectEvent(() =>
    showError('Please make sure location services are turned on before using attendant mode.'),
  );
  useEffect(() => {
    if (!isNowhere) return;
    tell();
    const timer = setTimeout(() => leave(), 500);
    return () => clearTimeout(timer);
  }, [isNowhere]);
}
