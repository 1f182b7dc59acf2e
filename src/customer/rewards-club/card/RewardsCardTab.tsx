import { ScrollView, View } from 'react-native';
import { EConfigurableText } from '@/common';
import { EkLoadingScreen, ELoaderOptions, TEST_IDS, useConfigurableText } from '@/core';
import { useKrsContext } from '@/customer/rewards-club/KrsContext';
import { NotYou } from '@/features/sign-in/NotYou';
import { QrCode } from '@/features/wash-codes/symbols/QrCode';
import { EkText, useAction } from '@/ui';

/** The card itself, for the club's scanners. */
export function RewardsCardTab() {
  const { cardNumber, signOut } = useKrsContext();
  const leaving = useAction(signOut);
  const text = useConfigurableText();
  const scanText = text(EConfigurableText.KrsScanText);

  if (leaving.isBusy || !cardNumber) return <EkLoadingScreen testID={TEST_IDS.RewardsCardTab_EkLoadingScreen} />;
  return (
    <ScrollView
      testID={TEST_IDS.RewardsCardTab_View_Ancestor}
      contentContainerStyle={{ flexGrow: 1, alignItems: 'center', padding: 20, gap: 12 }}
    >
      <View testID={TEST_IDS.RewardsCardTab_View_LottieContainer} style={{ width: 100, height: 100 }} aria-hidden>
        <EkLoadingScreen animationKey={ELoaderOptions.QrScan} />
      </View>
      {!!scanText && (
        <EkText.Bold
          testID={TEST_IDS.RewardsCardTab_EkTextBold_KrsScanTextDyn}
          size={16}
          style={{ textAlign: 'center' }}
        >
          {scanText}
        </EkText.Bold>
      )}
      <QrCode testID={TEST_IDS.RewardsCardTab_View_QRContainer} value={cardNumber} size={200} />
      <EkText testID={TEST_IDS.RewardsCardTab_EkText_CardNum} size={16}>
        {cardNumber}
      </EkText>
      <View testID={TEST_IDS.RewardsCardTab_View_SignOut} style={{ marginTop: 'auto' }}>
        <NotYou
          testID={TEST_IDS.RewardsCardTab_NotYou}
          labelText="Wrong rewards card?"
          linkText="Sign out"
          onPress={leaving.run}
        />
      </View>
    </ScrollView>
  );
}
