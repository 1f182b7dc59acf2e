import type { PropsWithChildren } from 'react';
import { Image, type StyleProp, View, type ViewStyle } from 'react-native';
import type { EBrandingImage } from '@/common';
import { TEST_IDS, useZudTheme, useZudThemeContext } from '@/core';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { EkText } from '@/ui/text/EkText';

type EmptyViewPlaceholderProps = PropsWithChildren<{
  brandImage: `${EBrandingImage}`;
  title?: string;
  message?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}>;

/** What a screen shows when there is nothing to show yet. */
export function EmptyViewPlaceholder({
  brandImage,
  title,
  message,
  style,
  testID = TEST_IDS.EmptyViewPlaceHolder_View_Ancestor,
  children,
}: EmptyViewPlaceholderProps) {
  const { colors } = useZudTheme();
  const { uri } = useZudThemeContext().images[brandImage];
  const window = useGetDeviceType();
  // A tablet on its side would else have no room left for the texts.
  const imageSize = Math.min(window.width * 0.75, window.height * 0.5);

  return (
    <View
      testID={testID}
      style={[
        {
          flexGrow: 1,
          width: '100%',
          alignItems: 'center',
          justifyContent: 'center',
          paddingHorizontal: 20,
        },
        style,
      ]}
    >
      {uri ? (
        <Image
          testID={TEST_IDS.EmptyViewPlaceHolder_Image_BrandImage}
          source={{ uri }}
          resizeMode="contain"
          style={{ width: imageSize, height: imageSize }}
        />
      ) : null}
      <View testID={TEST_IDS.EmptyViewPlaceHolder_View_TxtContainer}>
        {title ? (
          <EkText.Bold
            testID={TEST_IDS.EmptyViewPlaceHolder_EkTextBold_Title}
            accessibilityRole="header"
            size={22}
            style={{ color: colors.primary, marginTop: 10, textAlign: 'center' }}
          >
            {title}
          </EkText.Bold>
        ) : null}
        {message ? (
          <EkText.Bold
            testID={TEST_IDS.EmptyViewPlaceHolder_EkTextBold_Message}
            size={16}
            style={{ marginTop: 10, textAlign: 'center' }}
          >
            {message}
          </EkText.Bold>
        ) : null}
      </View>
      <View
        testID={TEST_IDS.EmptyViewPlaceHolder_View_Children}
        style={{ marginTop: 16, alignItems: 'center', justifyContent: 'center' }}
      >
        {children}
      </View>
    </View>
  );
}
