import { ScrollView, View } from 'react-native';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { EConfigurableText, EWashTypeServices, EWashTypesCleaningCategory } from '@/common';
import { EkLoadingScreen, useConfigurableText } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { EkCardButton, EkLocationImage, EkText, EkTitle, EkTransparentImageBackground, useIsFocusedEffect } from '@/ui';

/** Asks whether the car is cleaned inside too. The question for attachments, which follows, knows when to be left out. */
export function AttendantWizardCleaningCategoryScreen() {
  const { washData, loading, showCleaningCategoryPage, wizardLocation, mergeWashSelections } = useGetWashContext();
  const text = useConfigurableText();
  const navigation = useAttendantWizardNavigation();

  const isWaiting = loading && !washData;
  const hasNoChoice = !isWaiting && !showCleaningCategoryPage;
  useIsFocusedEffect(() => {
    // Nobody comes back to a choice that there isn't.
    if (hasNoChoice) navigation.replace(EAttendantWizardScreens.HaveAttachments);
  }, [hasNoChoice]);

  const choose = (cleaningCategory: EWashTypesCleaningCategory) => () => {
    mergeWashSelections({ cleaningCategory, service: EWashTypeServices.CarWash });
    navigation.navigate(EAttendantWizardScreens.HaveAttachments);
  };

  if (isWaiting || hasNoChoice) {
    return (
      <EkLoadingScreen loadingText={text(EConfigurableText.LoadingMessageWashWizard, 'Loading cleaning options...')} />
    );
  }
  return (
    <EkTransparentImageBackground>
      <ScrollView>
        {wizardLocation && <EkLocationImage location={wizardLocation} />}
        <View style={{ width: '100%', maxWidth: 720, alignSelf: 'center', alignItems: 'center', padding: 24, gap: 16 }}>
          <EkTitle role="heading">
            {text(EConfigurableText.AttendantModeCleaningCategoryHeaderTitle, 'Select a Cleaning Service')}
          </EkTitle>
          <EkText style={{ textAlign: 'center' }}>
            {text(
              EConfigurableText.AttendantModeCleaningCategoryHeaderText,
              'Would you like to add an interior service today?',
            )}
          </EkText>
          <EkCardButton onPress={choose(EWashTypesCleaningCategory.Exterior)}>
            {text(EConfigurableText.AttendantModeCleaningCategoryExteriorCleaning, 'Exterior Cleaning')}
          </EkCardButton>
          <EkCardButton onPress={choose(EWashTypesCleaningCategory.ExteriorAndInterior)}>
            {text(
              EConfigurableText.AttendantModeCleaningCategoryInteriorAndExteriorCleaning,
              'Interior and Exterior Cleaning',
            )}
          </EkCardButton>
        </View>
      </ScrollView>
    </EkTransparentImageBackground>
  );
}
