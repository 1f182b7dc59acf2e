import { EAccountApproach } from '@/common';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import type { RootNavigation } from '@/customer/links/useInAppLink';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useAccountApproachGlobal } from '@/features/accounts/useAccountApproachGlobal';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { useGarageContext } from '@/features/garage/GarageContext';
import type { Popup } from '@/features/popups/Popup';
import { EUserSettingsScreens } from '@/ui';
import { findEndingMemberships } from './findEndingMemberships';
import { TextPopupWithButton } from './TextPopupWithButton';

interface SubscriptionCancellationPopupProps {
  visible: boolean;
  onClose: () => void;
  rootNav?: RootNavigation;
  popup: Popup;
}

/** Asks someone whose membership ends, or has ended, to keep it. */
export function SubscriptionCancellationPopup({ popup, ...props }: SubscriptionCancellationPopupProps) {
  const openMembership = useOpenMembership(popup, props.rootNav);
  const [page] = popup.popupPages ?? [];

  return page ? (
    <TextPopupWithButton
      {...props}
      page={page}
      buttonText={popup.custom_button_text || 'Extend Membeship'}
      buttonAction={openMembership}
    />
  ) : null;
}

function useOpenMembership(popup: Popup, rootNav?: RootNavigation) {
  const { accountApproach, accountVehicles, selectedSubscription } = useAccountData();
  const executeApproach = useAccountApproachGlobal(accountApproach);
  const { selectVehicle } = useGarageContext();

  const openMembershipOfUser = () => {
    if (selectedSubscription) {
      rootNav?.navigate(ERootScreens.UserSettings, {
        screen: EUserSettingsScreens.ManageMembership,
        params: undefined,
      });
    } else {
      rootNav?.navigate(ERootScreens.PlanRoot, { screen: 'Plan Sign Up', params: undefined });
    }
  };

  const openMembershipOfVehicle = () => {
    const [ending, ...others] = findEndingMemberships(accountVehicles, popup);
    if (!ending || others.length) {
      rootNav?.navigate(ERootScreens.GarageRoot, { screen: EGarageScreens.Initial, params: undefined });
      return;
    }
    selectVehicle(ending.vehicle.id, ending.vehicle.account_id).catch(() => {
      // Reported. The vehicle is selected all the same, only not for the next start.
    });
    // The garage shows the selected vehicle, and selects it with the next drawing.
    setTimeout(() => rootNav?.navigate(ERootScreens.GarageRoot, { screen: EGarageScreens.EditVehicle }), 0);
  };

  return () =>
    executeApproach({
      chargePerUser: openMembershipOfUser,
      chargePerVehicleSingle: EAccountApproach.ChargePerUser,
      chargePerVehicleMulti: openMembershipOfVehicle,
      chargePerWash: () => {},
    });
}
