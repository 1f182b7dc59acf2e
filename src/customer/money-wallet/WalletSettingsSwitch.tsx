import { useState } from 'react';
import { View } from 'react-native';
import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText, useOnChange } from '@/core';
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
        testID={TEST_IDS.WalletSettingSwitch_Switch_WalletMgToggle}
        label={text(EConfigurableText.WalletManagementSettingText, 'Apply my balance to subscriptions')}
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
  const { currentMobileUser, refreshZudContext } = useUserContext();
  const { wallet_management_setting: setting } = currentMobileUser;
  const update = useOneAtATime();
  // Until the user's record has it.
  const [chosen, setChosen] = useState<boolean>();
  useOnChange(() => setChosen(undefined), [setting]);

  return {
    isWalletAutomaticallyManaged: chosen ?? (!setting || setting === 'AUTOMATIC'),
    isUpdating: update.isBusy,
    saveWalletSetting: (automatic: boolean) =>
      update.run(async () => {
        setChosen(automatic);
        await updateWalletSetting(automatic ? 'AUTOMATIC' : 'MANUAL').catch(async () => {
          // The setting may be stored all the same, when only the answer was lost. Failures are reported already.
          await refreshZudContext().catch(() => {});
          setChosen(undefined);
        });
      }),
  };
}
