import { useRoute } from '@react-navigation/native';
import { calculateHasJoined, EConfigurableText } from '@/common';
import { type StripeSubscription, TEST_IDS, useConfigurableText } from '@/core';
import { useAttendantModePersonalAccountWarning } from '@/features/accounts/useAttendantModePersonalAccountWarning';
import type { useManageVehicleActionsWithConfirmGlobal } from '@/features/garage/actions/useManageVehicleActionsWithConfirmGlobal';
import type { VehicleNavigation } from '@/features/garage/actions/VehicleNavigation';
import { useGarageContext } from '@/features/garage/GarageContext';
import type { ZudButtonProps } from '@/ui';
import type { EditVehicleParams } from './EditVehicleParams';
import { useCancelPlanDoNotCancelText } from './useCancelPlanDoNotCancelText';
import { useStartAWashButtonText } from './useStartAWashButtonText';
import { useSubscriptionMetadata } from './useSubscriptionMetadata';
import { useSubscriptionPeriodEndDate } from './useSubscriptionPeriodEndDate';

export interface VehicleRights {
  selectedSubscription: StripeSubscription | null | undefined;
  isChargePerVehicleMulti: boolean;
  allowedToTransfer: boolean;
  showReactivate: boolean;
  showUnpause: boolean;
  showMigrateMembership?: boolean;
  navActions: VehicleNavigation;
}

type Confirmations = Omit<
  ReturnType<typeof useManageVehicleActionsWithConfirmGlobal>,
  'loading' | 'error' | 'setError'
>;

/** What can be done with the selected vehicle and its plan, in its order on the screen. */
export function useVehicleButtons(
  {
    selectedSubscription,
    isChargePerVehicleMulti,
    allowedToTransfer,
    showReactivate,
    showUnpause,
    showMigrateMembership,
    navActions,
  }: VehicleRights,
  confirmations: Confirmations,
  disabled: boolean,
): (ZudButtonProps | false | undefined)[] {
  const { disableRemoveVehicle, disableUpdateVehicle }: EditVehicleParams = useRoute().params ?? {};
  const { selectedVehicle } = useGarageContext();
  const text = useConfigurableText();
  const warn = useAttendantModePersonalAccountWarning();
  const { canExtend } = useSubscriptionMetadata(selectedSubscription);
  const periodEnd = useSubscriptionPeriodEndDate(selectedSubscription);
  const keepPlan = useCancelPlanDoNotCancelText(periodEnd, text(EConfigurableText.CancelPlanDoNotCancelButton));
  const startAWash = useStartAWashButtonText();
  const isWithoutPlan =
    selectedVehicle !== undefined && !calculateHasJoined(selectedVehicle.accountVehicle.subscription);
  const { navToMigrateMembership, navToWashScreen } = navActions;

  return [
    allowedToTransfer &&
      !disableUpdateVehicle && {
        testID: TEST_IDS.GarageEditScreen_EkButton_UpdateVehicle,
        label: text(EConfigurableText.EditVehicleScreenUpdateVehicleButton, 'Update Vehicle'),
        ...OUTLINED,
        onPress: navActions.navToTransfer,
      },
    isWithoutPlan &&
      !disableRemoveVehicle && {
        testID: TEST_IDS.GarageEditScreen_EkButton_RemoveVehicle,
        label: 'Remove Vehicle',
        ...OUTLINED,
        disabled,
        onPress: confirmations.confirmRemoveCar,
      },
    isWithoutPlan &&
      isChargePerVehicleMulti && {
        testID: TEST_IDS.GarageEditScreen_EkButton_AddPlan,
        label: 'Add Plan',
        onPress: () => warn(navActions.navToMembership),
      },
    showMigrateMembership &&
      navToMigrateMembership && {
        testID: TEST_IDS.GarageEditScreen_EkButton_MigrateMembership,
        label: text(EConfigurableText.AmAccountActionsMigrateLegacyMembershipButtonLabel, 'Migrate Membership'),
        ...OUTLINED,
        colorType: 'accent',
        onPress: navToMigrateMembership,
      },
    showReactivate && {
      testID: TEST_IDS.GarageEditScreen_EkButton_DoNotCancel,
      label: keepPlan || 'Do Not Cancel',
      disabled,
      onPress: confirmations.confirmReactivate,
    },
    isChargePerVehicleMulti &&
      showUnpause && {
        testID: TEST_IDS.GarageEditScreen_EkButton_UnPauseSubCPVDyn,
        label: text(EConfigurableText.PausedWashScreenButton, 'Unpause Subscription'),
        disabled,
        onPress: confirmations.confirmUnpause,
      },
    canExtend && {
      testID: TEST_IDS.GarageEditScreen_EkButton_ExtendSubDyn,
      label: text(EConfigurableText.ExtendMembershipButtonText, 'Extend Membership'),
      disabled,
      onPress: confirmations.confirmExtendMembership,
    },
    navToWashScreen && {
      testID: TEST_IDS.GarageEditScreen_EkButton_StartAWash,
      label: startAWash,
      onPress: navToWashScreen,
    },
  ];
}

const OUTLINED = { buttonType: 'outlined', colorType: 'primary' } as const;
