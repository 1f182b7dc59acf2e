import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { EUserType, getTunnelSessionUserType } from '@/attendant/sessions/sessionUserType';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useShowAutomatedVehicleDetection } from '@/attendant/sessions/useShowAutomatedVehicleDetection';
import { EConfigurableText as Text } from '@/common';

interface HomeTexts {
  headerKey?: Text;
  subheaderKey?: Text;
}

/** How staff greet the customer. Whoever has got their wash isn't greeted again. */
export function useAttendantWizardHomeScreenDynamicText(): HomeTexts {
  const { selectedTunnelSession, selectedMemberData } = useTunnelSessionsContext();
  const { isGuest } = useUserContextAttendantApp();
  const hasCameras = useShowAutomatedVehicleDetection();
  const userType = getTunnelSessionUserType(selectedTunnelSession, isGuest);

  if (selectedTunnelSession?.sessionData.activityId) return {};
  if (!hasCameras || !userType) return FOR_ANYONE;
  const texts = TEXTS[userType] ?? FOR_ANYONE;
  const isLastWashUnknown = !selectedMemberData?.lastWashType;
  return isLastWashUnknown && SPEAKS_OF_LAST_WASH.includes(userType)
    ? { ...texts, subheaderKey: Text.AmWizardHomeSubheaderAvdGuestNoPreviousWash }
    : texts;
}

const FOR_ANYONE: HomeTexts = { headerKey: Text.AmWizardHomeHeader, subheaderKey: Text.AmWizardHomeSubHeader };

const TEXTS: Partial<Record<EUserType, HomeTexts>> = {
  [EUserType.Guest]: {
    headerKey: Text.AmWizardHomeHeaderAvdGuest,
    subheaderKey: Text.AmWizardHomeSubheaderAvdGuest,
  },
  [EUserType.Member]: {
    headerKey: Text.AmWizardHomeHeaderAvdMember,
    subheaderKey: Text.AmWizardHomeSubheaderAvdMember,
  },
  [EUserType.Legacy]: {
    headerKey: Text.AmWizardHomeHeaderAvdLegacy,
    subheaderKey: Text.AmWizardHomeSubheaderAvdLegacy,
  },
  [EUserType.Retail]: {
    headerKey: Text.AmWizardHomeHeaderAvdRetail,
    subheaderKey: Text.AmWizardHomeSubheaderAvdRetail,
  },
  [EUserType.FirstTime]: {
    headerKey: Text.AmWizardHomeHeaderAvdFirstTime,
    subheaderKey: Text.AmWizardHomeSubheaderAvdFirstTime,
  },
};

const SPEAKS_OF_LAST_WASH = [EUserType.Guest, EUserType.Retail];
