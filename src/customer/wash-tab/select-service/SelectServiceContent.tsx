import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { EConfigurableText, EPauseStatus, EWashTypeServices } from '@/common';
import {
  TEST_IDS,
  useBrandingContext,
  useConfigurableText,
  useImpersonationModeHelpers,
  useOnChange,
  useToRef,
  useZudTheme,
  wait,
} from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useMemberContext } from '@/customer/plans/MemberContext';
import type { WashTabParamList } from '@/customer/routes/WashTabParamList';
import { useUserContext } from '@/customer/user/UserContext';
import { useHasFreeWashesCustomerApp } from '@/customer/wash-wizard/useHasFreeWashesCustomerApp';
import { useAttendantModePersonalAccountWarning } from '@/features/accounts/useAttendantModePersonalAccountWarning';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import type { Site } from '@/features/locations/Site';
import { mapToServiceChoices, type ServiceChoice } from '@/features/wash-choice/WashWizardService';
import { BONUS_WASH_TYPE_NAME } from '@/features/wash-codes/code-screen/useWashCodeData';
import { EkCardButton, ZudButton } from '@/ui';
import { EkNextFreeWashAvailableIn } from './EkNextFreeWashAvailableIn';
import { useConfirmUnpause } from './useConfirmUnpause';
import { useHandleServiceClicks } from './useHandleServiceClicks';

interface SelectServiceContentProps {
  location: Site;
  washData: WashTypeWithAddOns[];
}

/** The services of a site, each a card to press. */
export function SelectServiceContent({ location, washData }: SelectServiceContentProps) {
  const { isRemoteWash, washSelections, refreshWashData } = useGetWashContext();
  const { selectedIsMemberOrTrial } = useMemberContext();
  const { hasFreeWashes, hasFreeBonusWash, nextWashAvailable } = useHasFreeWashesCustomerApp();
  const { unlimited_washes__c: hasUnlimitedWashes } = useUserContext().currentMobileUser;
  const isPaused = useAccountData().subscriptionPauseStatus.pauseStatus === EPauseStatus.Paused;
  const canBuyAfterLimit = useCanBuyAfterLimit();
  const warnStaff = useAttendantModePersonalAccountWarning();
  const { initiatingCheckout, ...clicks } = useHandleServiceClicks(location);

  const choices = mapToServiceChoices(washData, !selectedIsMemberOrTrial || hasFreeWashes, isRemoteWash, isPaused);
  useAutoSelect(() => choices.length === 1 && choices[0] && clicks.onPress(choices[0])());

  const waitsForFreeWash = selectedIsMemberOrTrial && !hasUnlimitedWashes && nextWashAvailable;
  const isWaiting = useToRef(!!waitsForFreeWash);
  const askForFreeWash = async () => {
    await refreshWashData();
    // The device's clock may be ahead of the server's.
    await wait(CLOCKS_APART_MS);
    if (isWaiting.current) await refreshWashData();
  };

  const isOrdering = (wanted: boolean) => initiatingCheckout && wanted;

  const renderCarWash = (): ReactNode => {
    if (isPaused) return renderChoice(EWashTypeServices.CarWash, 'Buy a Wash');
    if (!waitsForFreeWash) return renderChoice(EWashTypeServices.CarWash);
    return (
      <View key="next free wash" style={{ alignItems: 'center' }}>
        <EkNextFreeWashAvailableIn
          availableAt={waitsForFreeWash}
          onEnd={askForFreeWash}
          disabled={!canBuyAfterLimit || initiatingCheckout}
          onPress={() => warnStaff(() => clicks.handleCarWashClick())}
        />
        {hasFreeBonusWash && (
          <EkCardButton
            disabled={initiatingCheckout}
            loading={isOrdering(washSelections.washType?.name === BONUS_WASH_TYPE_NAME)}
            onPress={() => warnStaff(() => clicks.handleBonusWashClick())}
          >
            Bonus
          </EkCardButton>
        )}
      </View>
    );
  };

  const renderChoice = (choice: ServiceChoice, label: string = choice) => (
    <EkCardButton
      key={choice}
      disabled={initiatingCheckout}
      loading={isOrdering(washSelections.service === choice)}
      onPress={() => warnStaff(clicks.onPress(choice))}
    >
      {label}
    </EkCardButton>
  );

  return (
    <View style={{ alignItems: 'center', paddingBottom: 24 }}>
      <UnpauseCard isPaused={isPaused} disabled={initiatingCheckout} />
      {choices.map(choice => (choice === EWashTypeServices.CarWash ? renderCarWash() : renderChoice(choice)))}
      <View style={{ marginTop: 24 }}>
        <ZudButton
          testID={TEST_IDS.SelectServiceContent_EkFlexButton_NotAtLocationDyn}
          buttonType="text"
          label={isRemoteWash ? 'Change Location' : 'Not at this location?'}
          onPress={clicks.handleNotAtLocationClick}
        />
      </View>
    </View>
  );
}

const CLOCKS_APART_MS = 60_000;

function useCanBuyAfterLimit() {
  const { isFleet, allowPayPerWashOnAccount } = useAccountData();
  const { info } = useBrandingContext();
  return !!(isFleet ? allowPayPerWashOnAccount : info?.enable_pay_per_wash_after_wash_limit_reached);
}

function UnpauseCard({ isPaused, disabled }: { isPaused: boolean; disabled: boolean }) {
  const { info } = useBrandingContext();
  const { isPrimaryAccountHolder } = useAccountData();
  const { colors } = useZudTheme();
  const text = useConfigurableText();
  const warnStaff = useAttendantModePersonalAccountWarning();
  const confirmUnpause = useConfirmUnpause();
  if (!info?.allow_in_app_unpause_subscription || !isPaused || !isPrimaryAccountHolder) return null;
  return (
    <EkCardButton
      surfaceStyle={{ backgroundColor: disabled ? colors.disabled : colors.accent }}
      colorOverride={disabled ? colors.grayDark : colors.white}
      disabled={disabled}
      onPress={() => warnStaff(confirmUnpause)}
    >
      {text(EConfigurableText.PausedWashScreenButton, 'Unpause Subscription')}
    </EkCardButton>
  );
}

/** Staff who have just sold a plan go on to its wash, where that is all there is to choose. */
function useAutoSelect(selectOnly: () => unknown) {
  const { autoSelectWashService } = useRoute<RouteProp<WashTabParamList, 'Initial' | 'SelectService'>>().params ?? {};
  const navigation = useNavigation();
  const { attendantModeConfiguration } = useBrandingContext();
  const { isUserImpersonateMode } = useImpersonationModeHelpers();

  useOnChange(() => {
    const isWanted = attendantModeConfiguration?.auto_select_wash_service_after_plan_sign_up && isUserImpersonateMode;
    if (!autoSelectWashService || !isWanted) return;
    navigation.setParams({ autoSelectWashService: false, washTypeId: undefined } as never);
    selectOnly();
  }, []);
}
