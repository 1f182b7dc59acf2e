import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { EAttendantAppScreen } from '@/attendant/routes/EAttendantAppScreen';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { useAttendantWizardActions } from '@/attendant/wizard/home/useAttendantWizardActions';
import {
  EAttendantModeWizardRetailWashApproach,
  EConfigurableText,
  EAttendantModeWizardOptionKey as EKey,
  ELegacyMemberMigrationId,
} from '@/common';
import { useBrandingContext, useConfigurableText } from '@/core';
import { useShowZUDIntegration } from '@/features/locations/useShowZUDIntegration';
import { ZudButtonWide, ZudContainer, ZudIcon, ZudText } from '@/ui';
import { useAttendantWizardOptions } from './useAttendantWizardOptions';
import { useStartSale } from './useStartSale';
import { WaitForCustomer } from './WaitForCustomer';

/** What staff can do for somebody whose car wasn't seen. */
export function HomeButtonContent() {
  const { homeOptions } = useAttendantWizardOptions({ isInteriorSession: false });
  const { isZUDIntegration } = useShowZUDIntegration();
  const actions = useHomeActions();
  const obstacles = useObstacles();

  return (
    <WaitForCustomer>
      <ZudContainer gap={4}>
        {homeOptions
          .filter(({ key }) => actions[key] && !(isZUDIntegration && key === EKey.ScanCode))
          .map(({ key, button_text, button_color }) => (
            <ZudContainer key={key} gap={2}>
              <ZudButtonWide
                size="lg"
                {...(BUTTON_LOOKS[button_color] ?? BUTTON_LOOKS.primary)}
                label={button_text}
                disabled={!!obstacles[key]}
                onPress={actions[key]}
              />
              <Note text={obstacles[key]?.message} />
            </ZudContainer>
          ))}
      </ZudContainer>
    </WaitForCustomer>
  );
}

const BUTTON_LOOKS: Record<string, { buttonType: 'filled' | 'outlined'; colorType: 'primary' | 'accent' }> = {
  primary: { buttonType: 'filled', colorType: 'primary' },
  accent: { buttonType: 'filled', colorType: 'accent' },
  white: { buttonType: 'outlined', colorType: 'accent' },
};

/** Options that lead nowhere from here are left out. */
function useHomeActions(): Partial<Record<EKey, () => unknown>> {
  const { getAMembership, migrateAccount } = useAttendantWizardActions();
  const { startWash } = useStartSale();
  const { isGuest, impersonateGuest } = useUserContextAttendantApp();
  const { resetAttendantWizard } = useAttendantWizardContext();
  const navigation = useAttendantWizardNavigation();

  /** Staff may have just left the code of a customer. What is sold next isn't for them, nor paid with their card. */
  const sellToNext = (start: () => unknown) => () => {
    if (!isGuest) resetAttendantWizard(true);
    start();
  };

  return {
    [EKey.SelectWash]: sellToNext(startWash),
    [EKey.PurchaseMembership]: sellToNext(getAMembership),
    [EKey.MigrateMembership]: migrateAccount,
    [EKey.ManageMembership]: () => navigation.navigate(EAttendantWizardScreens.ManageMembership),
    [EKey.LookupAccount]: () =>
      navigation.navigate(EAttendantWizardScreens.MemberLookup, { fromAttendantWizard: true }),
    [EKey.ScanCode]: () => {
      impersonateGuest();
      navigation.navigate(EAttendantAppScreen.ScanCodeScreen, { tunnelSessionId: undefined });
    },
  };
}

/** Options that the tenant's set-up keeps from working, with what staff are told of it. */
function useObstacles(): Partial<Record<EKey, { message?: string }>> {
  const { info, attendantModeConfiguration } = useBrandingContext();
  const text = useConfigurableText();
  const { attendant_mode_wizard_retail_wash_approach: approach, guest_user_id } = attendantModeConfiguration ?? {};
  const isForNobody = !guest_user_id && approach === EAttendantModeWizardRetailWashApproach.GuestOnly;
  const isMigrationOff = info?.legacy_member_migration_strategy_id === ELegacyMemberMigrationId.None;

  return {
    ...(isForNobody && { [EKey.SelectWash]: { message: text(EConfigurableText.AmWizardNoGuestAccountHome) } }),
    ...(isMigrationOff && { [EKey.MigrateMembership]: {} }),
  };
}

function Note({ text }: { text?: string }) {
  if (!text) return null;
  return (
    <ZudContainer flexDirection="row" alignItems="center" gap={2}>
      <ZudIcon icon="information-outline" size="xxs" color="info" />
      <ZudContainer flexShrink={1}>
        <ZudText.CaptionSm color="info">{text.toUpperCase()}</ZudText.CaptionSm>
      </ZudContainer>
    </ZudContainer>
  );
}
