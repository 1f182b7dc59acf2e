import { StyleSheet, View } from 'react-native';
import { EConfigurableText } from '@/common';
import { openWebBrowserAsync, useBrandingContext, useConfigurableText } from '@/core';
import { EkInformationalPageView, ZudButton } from '@/ui';

export function ApAboutUs() {
  const text = useConfigurableText();
  const { info } = useBrandingContext();
  const website = info?.website_url__c;

  const openWebsite = () => {
    if (!website) return;
    openWebBrowserAsync(website).catch(() => {
      // Reported, and the page is still there to try again.
    });
  };

  return (
    <EkInformationalPageView
      headline={text(EConfigurableText.AboutScreenTitle).replace('[BusinessName]', () => info?.name || 'ZUD')}
      description={text(EConfigurableText.AboutScreen)}
    >
      <View style={styles.website}>
        <ZudButton
          buttonType="outlined"
          fullWidth
          iconRight="open-in-new"
          label={text(EConfigurableText.AboutScreenVisitWebsite, ' View our website')}
          onPress={openWebsite}
        />
      </View>
    </EkInformationalPageView>
  );
}

const styles = StyleSheet.create({ website: { width: '90%', maxWidth: 400, alignSelf: 'center' } });
