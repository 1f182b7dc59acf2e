import { View } from 'react-native';
import { EBrandingImage } from '@/common';
import { EkAutoScaledImage, TEST_IDS, useZudThemeContext } from '@/core';

export function ArcadeHeaderLeft() {
  const { uri } = useZudThemeContext().images[EBrandingImage.ArcadeBanner];
  return (
    <View testID={TEST_IDS.Navigation_View_ArcadeContainer} style={{ height: 36, marginLeft: 16 }}>
      {!!uri && (
        <EkAutoScaledImage testID={TEST_IDS.Navigation_EkAutoScaledImage_ArcadeBanner} source={{ uri }} height={36} />
      )}
    </View>
  );
}
