import { Keyboard } from 'react-native';
import { useBrandingContext, useZudTheme } from '@/core';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useAccountPickerBottomSheetCustomerApp } from '@/customer/accounts/useAccountPickerBottomSheetCustomerApp';
import { useAccountNameReplacement } from '@/features/accounts/useAccountNameReplacement';
import { getVehicleFormOptionAdditionalContent } from '@/features/vehicle-form/rows/getVehicleFormOptionAdditionalContent';
import { EkIconButton, type OptionsListOption } from '@/ui';

/** Gives the form's row for the account that the vehicle is added to, for tenants that show one. */
export function useGetVehicleFormAccountsOption(accountName: string | null | undefined) {
  const { colors } = useZudTheme();
  const { info } = useBrandingContext();
  const { loadingContext } = useAccountsContext();
  const { accountReplacementSingular } = useAccountNameReplacement();
  const { openAccountPickerWithEdit } = useAccountPickerBottomSheetCustomerApp();

  return (openInformation: () => void): OptionsListOption | undefined => {
    if (!info?.show_garage_dropdown_add_vehicle_screen) return undefined;
    return {
      label: accountName ?? accountReplacementSingular,
      iconLeft: 'car-multiple',
      iconRight: accountName === null ? null : 'check-bold',
      active: !loadingContext,
      action() {
        Keyboard.dismiss();
        openAccountPickerWithEdit({ showViewAll: false });
      },
      additionalContent: getVehicleFormOptionAdditionalContent(loadingContext),
      sideButton: !loadingContext && (
        <EkIconButton
          icon="information-outline"
          accessibilityLabel="Information"
          iconColor={colors.gray}
          size={22}
          onPress={openInformation}
        />
      ),
    };
  };
}
