import { ScrollView, View } from 'react-native';
import { EBrandingImage, EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText, useZudTheme } from '@/core';
import { useWashNavigation } from '@/customer/routes/stackNavigations';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import { EkText, EkTitle, useGetDeviceType, ZudBrandImage, ZudButtonWide } from '@/ui';

export function EkNoWashTypesScreen() {
  const text = useConfigurableText();
  const { colors } = useZudTheme();
  const { height } = useGetDeviceType();
  const navigation = useWashNavigation();

  return (
    <ScrollView
      style={{ backgroundColor: colors.surface }}
      contentContainerStyle={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 16 }}
    >
      <ZudBrandImage
        testID={TEST_IDS.NoWashTypeScreen_Image}
        image={EBrandingImage.Error}
        height={height * 0.4}
        resizeMode="contain"
      />
      <EkTitle testID={TEST_IDS.NoWashTypeScreen_EkTitle_UhohNoWash} role="heading" style={{ textAlign: 'center' }}>
        {text(EConfigurableText.NoMatchingWashTitle, 'Uh oh! There are no wash types available!')}
      </EkTitle>
      <EkText testID={TEST_IDS.NoWashTypeScreen_EkText_UhOhNoWash} style={{ textAlign: 'center' }}>
        {text(
          EConfigurableText.NoMatchingWashMessage,
          'This location does not have any wash types available at this time that match your previous selections.',
        )}
      </EkText>
      <View style={{ width: '100%', maxWidth: 280 }}>
        <ZudButtonWide
          testID={TEST_IDS.NoWashTypeScreen_ActionButton}
          buttonType="outlined"
          label="Start Over"
          // Where this is the wizard's first screen, the choice before it was made outside.
          onPress={() => (navigation.getState().index ? navigation.popToTop() : navigation.goBack())}
        />
      </View>
      <NeedAssistanceComponent />
    </ScrollView>
  );
}
