import { useState } from 'react';
import { View } from 'react-native';
import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText } from '@/core';
import { useUserContext } from '@/customer/user/UserContext';
import { useWalletContext } from '@/features/wallet/WalletContext';
import { EkSwitch, EkTransparentLoadingModal, useOneAtATime } from '@/ui';

/** Whether the balance pays for memberships by itself. */
export function WalletSettingsSwitch() {
  const { isWalletAutomaticallyManaged, isUpdating, saveWalletSetting } = useUpdateWalletSetting();
  const text = useConfigurableText();

  return (
    <View testID={TEST_IDS.WalletScreen_View_SettingsSwitch}>
      <EkTransparentLoadingModal testID={TEST_IDS.WalletSettingSwitch_EkTransparentLoadingModal} visible={isUpdating} />
      <EkSwitch
        label={text(EConfigurableText.WalletManagementSettingText) || 'Apply my balance to subscriptions'}
        value={isWalletAutomaticallyManaged}
        onChange={saveWalletSetting}
        disabled={isUpdating}
        // The switch comes first.
        containerStyle={{ flexDirection: 'row-reverse', justifyContent: 'flex-end', gap: 16 }}
      />
    </View>
  );
}

function useUpdateWalletSetting() {
  const { updateWalletSetting } = useWalletContext();
  const { wallet_management_setting: setting } = useUserContext().currentMobileUser;
  const [isOn, setIsOn] = useState(!setting || setting === 'AUTOMATIC');
  const update = useOneAtATime();

  return {
    isWalletAutomaticallyManaged: isOn,
    isUpdating: update.isBusy,
    saveWalletSetting: (automatic: boolean) =>
      update.run(async () => {
        setIsOn(automatic);
        // A failure is reported already, and the switch shows it.
        await updateWalletSetting(automatic ? 'AUTOMATIC' : 'MANUAL').catch(() => setIsOn(!automatic));
      }),
  };
}
