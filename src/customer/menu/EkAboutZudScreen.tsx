import { StyleSheet, View } from 'react-native';
import { EConfigurableText } from '@/common';
import { ErrorUtility, TEST_IDS, useBrandingContext, useConfigurableText } from '@/core';
import { openLink } from '@/sdk/links';
import { EkInformationalPageView, ZudButton } from '@/ui';
import { useOpenMenuScreen } from './useOpenMenuScreen';

/** What the tenant says of itself. */
export function EkAboutZudScreen() {
  const { info } = useBrandingContext();
  const text = useConfigurableText();
  const openMenuScreen = useOpenMenuScreen();
  const website = info?.website_url__c;

  return (
    <EkInformationalPageView
      headline={text(EConfigurableText.AboutScreenTitle).replace('[BusinessName]', () => info?.name || 'ZUD')}
      description={text(EConfigurableText.AboutScreen)}
    >
      <View style={styles.buttons}>
        <ZudButton
          testID={TEST_IDS.AboutZudScreen_EkFlexButton_FindLocation}
          size="sm"
          fullWidth
          label="Find a location"
          onPress={() => openMenuScreen('Locations')}
        />
        <ZudButton
          testID={TEST_IDS.AboutZudScreen_EkFlexButton_ViewWebsite}
          buttonType="outlined"
          size="sm"
          fullWidth
          iconRight="open-in-new"
          label={text(EConfigurableText.AboutScreenVisitWebsite, ' View our website')}
          onPress={() => website && openLink(website).catch(error => ErrorUtility.captureError(error))}
        />
      </View>
    </EkInformationalPageView>
  );
}

const styles = StyleSheet.create({ buttons: { width: '90%', maxWidth: 300, alignSelf: 'center', gap: 16 } });
