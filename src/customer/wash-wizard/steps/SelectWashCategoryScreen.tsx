import { ScrollView, View } from 'react-native';
import { EkLoadingScreen, TEST_IDS, useZudTheme } from '@/core';
import { EWashWizardRouteNames } from '@/customer/routes/EWashWizardRouteNames';
import { useWashNavigation } from '@/customer/routes/stackNavigations';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { useGetShowAttachmentScreen } from '@/features/wash-choice/useGetShowAttachmentScreen';
import { mapToCategories } from '@/features/wash-choice/WashWizardService';
import { EkCardButton, EkLocationImage, EkTitle, useIsFocusedEffect } from '@/ui';

const { HaveAttachments, SelectWashType } = EWashWizardRouteNames;

export function SelectWashCategoryScreen() {
  const { washData, refreshWashData, wizardLocation, washSelections, mergeWashSelections, ...wash } =
    useGetWashContext();
  const getShowAttachmentScreen = useGetShowAttachmentScreen();
  const navigation = useWashNavigation();
  const { colors } = useZudTheme();

  const hasNoChoice = !!washData && !wash.showWashTypeCategoryPage;
  useIsFocusedEffect(() => {
    // Nobody comes back to a choice that there isn't.
    if (hasNoChoice) navigation.replace(HaveAttachments);
  }, [hasNoChoice]);

  if (!washData && wash.loading) return <EkLoadingScreen />;
  if (!washData || !wizardLocation) return <SomethingWentWrongScreen retry={refreshWashData} />;
  return (
    <ScrollView testID={TEST_IDS.SelectCategoryScreen_ScrollView_Ancestor} style={{ backgroundColor: colors.surface }}>
      <EkLocationImage location={wizardLocation} />
      <View testID={TEST_IDS.SelectCategoryScreen_View_Container} style={{ alignItems: 'center', padding: 24 }}>
        <EkTitle testID={TEST_IDS.SelectCategoryScreen_EkTitle_WhatType} role="heading">
          What type of car wash?
        </EkTitle>
        {mapToCategories(washData, washSelections.cleaningCategory).map(category => (
          <EkCardButton
            key={category}
            onPress={() => {
              mergeWashSelections({ category });
              navigation.navigate(getShowAttachmentScreen(category) ? HaveAttachments : SelectWashType);
            }}
          >
            {category}
          </EkCardButton>
        ))}
      </View>
    </ScrollView>
  );
}
