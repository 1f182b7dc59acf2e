import { ScrollView, StyleSheet, View } from 'react-native';
import { EConfigurableText } from '@/common';
import { openWebBrowserAsync, TEST_IDS, useConfigurableText, useZudTheme } from '@/core';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import type { TermsAndHelpLink } from '@/features/support/useTermsAndHelpLink';
import { EkBanner, EkIconLabelTile, EkText, ETileType, ZudLoadingIndicator } from '@/ui';
import { mapDeprecatedIconName } from './mapDeprecatedIconName';
import { useTermsAndHelpLinks } from './useTermsAndHelpLinks';

/** The tenant's terms, answers and other documents, and the way to its support. */
export function InformationScreen() {
  const { colors } = useZudTheme();
  const text = useConfigurableText();
  const { links, loading, isError, retry } = useTermsAndHelpLinks();

  if (isError) return <SomethingWentWrongScreen retry={retry} />;
  if (loading) {
    return (
      <View testID={TEST_IDS.InformationScreen_ActivityIndicator} style={styles.screen}>
        <ZudLoadingIndicator size="lg" />
      </View>
    );
  }
  return (
    <ScrollView
      testID={TEST_IDS.InformationScreen_ScrollView_Ancestor}
      style={[styles.screen, { backgroundColor: colors.surface }]}
      contentContainerStyle={styles.content}
    >
      {links.length <= LINKS_BESIDE_BANNER && (
        <View testID={TEST_IDS.InformationScreen_View_BannerContainer} style={styles.banner}>
          <EkBanner testID={TEST_IDS.InformationScreen_EkBanner} />
        </View>
      )}
      <EkText.Bold
        testID={TEST_IDS.InformationScreen_EkTextBold_TermsHelpHeaderDyn}
        role="heading"
        size={18}
        style={styles.header}
      >
        {text(EConfigurableText.TermsAndHelpHeader, 'What can we help you with?')}
      </EkText.Bold>
      <View testID={TEST_IDS.InformationScreen_View_Icon} style={styles.tiles}>
        {links.map(link => (
          <EkIconLabelTile
            key={link.name}
            testID={TEST_IDS.InformationScreen_EkIconLabelTile}
            type={ETileType.MediumSquare}
            label={link.name ?? ''}
            icon={link.icon__c ? mapDeprecatedIconName(link.icon__c) : undefined}
            color={colors.primary}
            action={() => open(link)}
          />
        ))}
      </View>
      <View testID={TEST_IDS.InformationScreen_View_AssistContainer}>
        <NeedAssistanceComponent />
      </View>
    </ScrollView>
  );
}

/** More links need the banner's room. */
const LINKS_BESIDE_BANNER = 6;

function open({ url__c }: TermsAndHelpLink) {
  if (!url__c) return;
  return openWebBrowserAsync(url__c).catch(() => {
    // Reported, and the tile is still there to try again.
  });
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { alignItems: 'center', gap: 24, paddingVertical: 24, paddingHorizontal: 16 },
  banner: { height: 100, alignItems: 'center', justifyContent: 'center' },
  header: { textAlign: 'center' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 16 },
});
