import { useState } from 'react';
import { View } from 'react-native';
import { EBrandingImage, EConfigurableText } from '@/common';
import {
  EkAutoScaledImage,
  EkLoadingScreen,
  TEST_IDS,
  useConfigurableText,
  useFetchData,
  useZudThemeContext,
} from '@/core';
import { useKrsContext } from '@/customer/rewards-club/KrsContext';
import { EkKeyboardAwareScrollView, Tab, TabPanel, TabPanels, Tabs } from '@/ui';
import { RewardsRegisterTab } from './RewardsRegisterTab';
import { RewardsSignInTab } from './RewardsSignInTab';

export type RewardsConnectTab = 'sign-in' | 'register';

/** Stands in the place of the rewards card until there is one. */
export function RewardsConnectScreen({ initialTab = 'sign-in' }: { initialTab?: RewardsConnectTab }) {
  const { getCardNumbers } = useKrsContext();
  const { data: cardNumbers, loading } = useFetchData(getCardNumbers);
  const [activeTab, setActiveTab] = useState(initialTab);
  const text = useConfigurableText();
  const { uri } = useZudThemeContext().images[EBrandingImage.KrsSignIn];

  if (activeTab === 'sign-in' && loading) {
    return <EkLoadingScreen testID={TEST_IDS.RewardsConnectScreen_EkLoadingScreen} />;
  }
  return (
    <EkKeyboardAwareScrollView
      testID={TEST_IDS.RewardsConnectScreen_EkKeyboardAwareScrollView}
      style={{ backgroundColor: 'white' }}
      contentContainerStyle={{ paddingBottom: 24 }}
    >
      {!!uri && (
        <View testID={TEST_IDS.RewardsConnectScreen_View_ImgCenter} style={{ alignItems: 'center', marginVertical: 8 }}>
          <EkAutoScaledImage
            testID={TEST_IDS.RewardsConnectScreen_EkAutoScaledImage_KrsSignIn}
            source={{ uri }}
            height={200}
          />
        </View>
      )}
      <Tabs testID={TEST_IDS.RewardsConnectScreen_Tabs_SetActive} value={activeTab} onChange={setActiveTab}>
        <Tab value="sign-in" label={text(EConfigurableText.KrsSignIn, 'Sign In')} />
        <Tab value="register" label={text(EConfigurableText.KrsSignUp, 'Register')} />
      </Tabs>
      <View
        testID={TEST_IDS.RewardsConnectScreen_TabPanels_SignInRegister}
        style={{ width: '100%', alignItems: 'center', padding: 20 }}
      >
        <TabPanels value={activeTab}>
          <TabPanel value="sign-in">
            <RewardsSignInTab setActiveTab={setActiveTab} cardNumbers={cardNumbers ?? []} />
          </TabPanel>
          <TabPanel value="register">
            <RewardsRegisterTab setActiveTab={setActiveTab} />
          </TabPanel>
        </TabPanels>
      </View>
    </EkKeyboardAwareScrollView>
  );
}
