import { View } from 'react-native';
import { EConfigurableText } from '@/common';
import { TEST_IDS, useBrandingContext, useConfigurableText } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { BalanceCard } from '@/features/wallet/BalanceCard';
import { useWalletContext } from '@/features/wallet/WalletContext';
import {
  EkText,
  useGetDeviceType,
  useIsFocusedEffect,
  ZudButtonWide,
  ZudContainer,
  ZudScrollContainer,
  ZudTabletSpacingContainer,
} from '@/ui';
import { UserAuthQRCode } from './UserAuthQRCode';
import { WalletSettingsSwitch } from './WalletSettingsSwitch';

/** The customer's money with the car wash. */
export function WalletScreen() {
  const { canManageWallet, refreshWalletBalance } = useWalletContext();
  const { info } = useBrandingContext();
  const text = useConfigurableText();
  const navigation = useRootNavigation();
  const takesCash = info?.display_cash_machine_qr_code === true;
  // A tab stays while the customer is elsewhere, and may have exchanged points for money.
  useIsFocusedEffect(() => {
    refreshWalletBalance();
  });

  return (
    <View testID={TEST_IDS.WalletScreen_View_Ancestor} style={{ flex: 1, backgroundColor: 'white' }}>
      <ZudScrollContainer>
        <ZudTabletSpacingContainer padding={4} gap={6}>
          <BalanceCard autoRefreshBalance={takesCash} />
          {canManageWallet && <WalletSettingsSwitch />}
          {takesCash && <CashMachineCode />}
          <ZudButtonWide
            buttonType="outlined"
            label="View Wallet History"
            onPress={() => navigation.navigate(ERootScreens.WalletRoot, { screen: 'WalletHistory' })}
          />
          <EkText size={12} style={{ textAlign: 'center' }}>
            {text(
              EConfigurableText.WalletDisclaimer,
              'Your available balance is a combination of gift cards, credits, or other bonuses applied to your account',
            )}
          </EkText>
        </ZudTabletSpacingContainer>
      </ZudScrollContainer>
    </View>
  );
}

function CashMachineCode() {
  const text = useConfigurableText();
  const { width, height } = useGetDeviceType();
  const header = text(EConfigurableText.WalletScreenQrCodeHeader);
  const subHeader = text(EConfigurableText.WalletScreenQrCodeSubHeader);

  return (
    <ZudContainer testID={TEST_IDS.WalletScreen_View_CashQR} alignItems="center" gap={2}>
      {!!header && (
        <EkText.Bold testID={TEST_IDS.WalletScreen_EkTextBold_QRHeader} style={{ textAlign: 'center' }}>
          {header}
        </EkText.Bold>
      )}
      {!!subHeader && (
        <EkText testID={TEST_IDS.WalletScreen_EkText_QRSubHeader} style={{ textAlign: 'center' }}>
          {subHeader}
        </EkText>
      )}
      {/* On a tablet that lies on its side the code would else reach past the screen. */}
      <UserAuthQRCode size={Math.min(width, height) * 0.35} />
    </ZudContainer>
  );
}
