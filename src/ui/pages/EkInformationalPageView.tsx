import { type PropsWithChildren, useState } from 'react';
import { ImageBackground, ScrollView, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { EImageCategory } from '@/common';
import { environment, TEST_IDS, useZudTheme } from '@/core';
import { EkLogoCard } from '@/ui/images/EkLogoCard';
import { useRandomImageUrl } from '@/ui/images/useRandomImageUrl';
import { EkText } from '@/ui/text/EkText';
import { EkTitle } from '@/ui/text/EkTitle';

type EkInformationalPageViewProps = PropsWithChildren<{
  headline?: string | null;
  description?: string | null;
  /** Shows a spinner in place of the description. */
  loadingDescription?: boolean;
  randomImageCategory?: `${EImageCategory}`;
}>;

/** A page about the brand: its logo over one of its images, with whatever the screen has to say below. */
export function EkInformationalPageView({
  headline,
  description,
  loadingDescription = false,
  randomImageCategory = EImageCategory.HomeScreen,
  children,
}: EkInformationalPageViewProps) {
  const { colors } = useZudTheme();
  const uri = useRandomImageUrl(randomImageCategory);
  const [cardHeight, setCardHeight] = useState(90);

  return (
    <ScrollView testID={TEST_IDS.InformationalPageView_ScrollView_Ancestor} style={{ backgroundColor: 'white' }}>
      <ImageBackground
        testID={TEST_IDS.InformationalPageView_ImageBackground}
        source={uri ? { uri } : undefined}
        imageStyle={{ opacity: 0.7 }}
        style={styles.header}
      >
        <View style={[StyleSheet.absoluteFill, { backgroundColor: colors.primary, opacity: 0.6 }]} />
      </ImageBackground>
      {/* Half of the card lies over the image. From half a point a phone would measure another height, and so on for ever. */}
      <View style={[styles.content, { marginTop: -Math.round(cardHeight / 2) }]}>
        <EkLogoCard
          testID={TEST_IDS.InformationalPageView_EkLogoCard}
          onLayout={event => setCardHeight(event.nativeEvent.layout.height)}
          style={{ width: 300 }}
        />
        {headline ? (
          <EkTitle testID={TEST_IDS.InformationalPageView_EkTitle} accessibilityRole="header" style={styles.headline}>
            {headline}
          </EkTitle>
        ) : null}
        {loadingDescription ? (
          <ActivityIndicator
            testID={TEST_IDS.InformationalPageView_ActivityIndicator}
            accessibilityLabel="Loading"
            size="large"
            style={styles.description}
          />
        ) : description ? (
          <EkText style={[styles.description, { textAlign: 'center' }]}>{description}</EkText>
        ) : null}
      </View>
      <View testID={TEST_IDS.InformationalPageView_View_Children} style={{ marginBottom: 32 }}>
        {children}
      </View>
      <EkText testID={TEST_IDS.InformationalPageView_Text_PoweredByLine} style={styles.credit}>
        Powered by {environment.credits.platform}
      </EkText>
      <EkText testID={TEST_IDS.InformationalPageView_Text_ImageCreditLine} style={styles.credit}>
        Vehicle Images by {environment.credits.vehicleImages}
      </EkText>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  header: { height: 225, backgroundColor: 'rgba(39, 39, 39, 0.3)' },
  content: { paddingHorizontal: '15%' },
  headline: { marginTop: 32, textAlign: 'center' },
  description: { marginTop: 12, marginBottom: 32 },
  credit: { textAlign: 'center' },
});
