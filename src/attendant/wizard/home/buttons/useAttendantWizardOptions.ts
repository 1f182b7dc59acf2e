import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { EAttendantAppScreen } from '@/attendant/routes/EAttendantAppScreen';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { BLOCKED_USER_TEXT } from '@/attendant/sessions/plan-offers/usePlanRefusalText';
import { EUserType, getTunnelSessionUserType } from '@/attendant/sessions/sessionUserType';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useShowAutomatedVehicleDetection } from '@/attendant/sessions/useShowAutomatedVehicleDetection';
import { useAttendantWizardActions } from '@/attendant/wizard/home/useAttendantWizardActions';
import {
  type AttendantWizardOption,
  EConfigurableText,
  EInteriorServiceTunnelSessionStatusId,
  EAttendantModeWizardOptionKey as EKey,
} from '@/common';
import { useBrandingContext, useConfigurableText } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { SessionButton } from './SessionButton';
import { getShowSelectAWash } from './showRules';
import { useMemberButtons } from './useMemberButtons';
import { useStartSale } from './useStartSale';

/** What the tenant lets staff offer, and of it what goes with the customer of the selected car. */
export function useAttendantWizardOptions({ isInteriorSession }: { isInteriorSession: boolean }) {
  const { attendantWizardOptions } = useBrandingContext();
  const hasCameras = useShowAutomatedVehicleDetection();
  const { selectedTunnelSession: session } = useTunnelSessionsContext();
  const { isGuest, impersonateGuest } = useUserContextAttendantApp();
  const { served } = useServed();
  const { currentLocation } = useLocationContext();
  const text = useConfigurableText();
  const navigation = useAttendantWizardNavigation();
  const { getAMembership, migrateAccount, manageMembership } = useAttendantWizardActions();
  const { startWash, startInterior } = useStartSale();
  const member = useMemberButtons();

  const userType = getTunnelSessionUserType(session, isGuest) ?? EUserType.Retail;
  const isMember = userType === EUserType.Member;
  const canBuyWash = getShowSelectAWash(session);
  const { interiorActivityId, interiorServiceStatusId } = session?.sessionData ?? {};

  const options = new Map(attendantWizardOptions.map(option => [option.key, option]));
  const isActive = (key: EKey) => !!options.get(key)?.active;
  const getLabel = (key: EKey) =>
    (hasCameras && options.get(key)?.avd_button_text) || getButtonText(key, options.get(key));

  const buttons: Record<OfferedKey, Omit<SessionButton, 'key' | 'mode'> & { mode?: 'accent' }> = {
    [EKey.SelectWash]: {
      label: (isMember && member.limitLabel) || getLabel(EKey.SelectWash),
      mode: 'accent',
      active: canBuyWash && isActive(EKey.SelectWash),
      disabled: isMember && member.mayNotWash,
      onPress: startWash,
    },
    [EKey.PurchaseMembership]: {
      label: getLabel(EKey.PurchaseMembership),
      active: isActive(EKey.PurchaseMembership),
      onPress: getAMembership,
      ...(userType === EUserType.Blocked && {
        disabled: true,
        helperText: text(
          EConfigurableText.AttendantWizardPurchaseMembershipButtonBlockedUserHelperText,
          BLOCKED_USER_TEXT,
        ),
      }),
    },
    [EKey.MigrateMembership]: {
      label: getLabel(EKey.MigrateMembership),
      active: !isInteriorSession && isActive(EKey.MigrateMembership),
      onPress: migrateAccount,
    },
    [EKey.ManageMembership]: { label: 'Manage Membership', active: true, onPress: manageMembership },
    [EKey.PurchaseInterior]: {
      label: getLabel(EKey.PurchaseInterior),
      mode: 'accent',
      active:
        isInteriorSession &&
        interiorServiceStatusId !== EInteriorServiceTunnelSessionStatusId.Removed &&
        !interiorActivityId &&
        isActive(EKey.PurchaseInterior),
      onPress: startInterior,
    },
    [EKey.PurchaseWashBook]: {
      label: 'Purchase Wash Book',
      active: !isInteriorSession && !!currentLocation?.allow_physical_wash_book_sales && canBuyWash,
      onPress: () => {
        if (!served.customer) impersonateGuest({ goesOn: true });
        navigation.navigate(EAttendantWizardScreens.WashBooks);
      },
    },
    [EKey.ScanCode]: {
      label: getLabel(EKey.ScanCode),
      active: (canBuyWash || !session) && isActive(EKey.ScanCode),
      onPress: () =>
        navigation.navigate(EAttendantAppScreen.ScanCodeScreen, { tunnelSessionId: session?.sessionData.id }),
    },
    [EKey.UnpauseMembership]: {
      label: member.isUnpausing ? 'Unpausing...' : 'Unpause Membership',
      active: member.isPaused,
      disabled: member.isUnpausing,
      onPress: member.unpause,
    },
  };

  return {
    /** For whoever comes without a car that was seen. */
    homeOptions: attendantWizardOptions
      .filter(({ active, key }) => active && key !== EKey.PurchaseInterior && key !== EKey.PurchaseDetail)
      .sort((one, other) => one.ordinal - other.ordinal)
      .map(option => ({ ...option, button_text: getButtonText(option.key, option) })),
    sessionButtonsByUserType: (KEYS_BY_TYPE[userType] ?? FOR_ANYONE)
      .map((key): SessionButton => ({ key, mode: 'white', ...buttons[key] }))
      .filter(({ active }) => active),
    loading: member.loading,
  };
}

type OfferedKey = (typeof FOR_ANYONE)[number] | EKey.ManageMembership | EKey.UnpauseMembership;

const FOR_ANYONE = [
  EKey.SelectWash,
  EKey.PurchaseMembership,
  EKey.MigrateMembership,
  EKey.PurchaseWashBook,
  EKey.PurchaseInterior,
  EKey.ScanCode,
] as const;

const KEYS_BY_TYPE: Partial<Record<EUserType, readonly OfferedKey[]>> = {
  [EUserType.Blocked]: [
    EKey.SelectWash,
    EKey.ScanCode,
    EKey.PurchaseMembership,
    EKey.PurchaseWashBook,
    EKey.PurchaseInterior,
  ],
  [EUserType.Member]: [
    EKey.SelectWash,
    EKey.UnpauseMembership,
    EKey.ManageMembership,
    EKey.PurchaseWashBook,
    EKey.PurchaseInterior,
  ],
  [EUserType.Legacy]: [EKey.SelectWash, EKey.PurchaseWashBook, EKey.PurchaseInterior, EKey.MigrateMembership],
};

/** An option that the tenant has left without a text goes by its key. */
const getButtonText = (key: EKey, option?: AttendantWizardOption) => option?.button_text || key.replaceAll('_', ' ');
