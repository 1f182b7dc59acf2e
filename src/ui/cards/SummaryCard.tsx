import type { PropsWithChildren } from 'react';
import { Image, type ImageSourcePropType, View, type ViewStyle } from 'react-native';
import { Surface } from 'react-native-paper';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkText } from '@/ui/text/EkText';

type SummaryCardProps = PropsWithChildren<{
  title: string;
  imageSource: ImageSourcePropType;
  justifyContent?: ViewStyle['justifyContent'];
  testID?: string;
}>;

/** A titled card with a picture and a figure beside it. */
export function SummaryCard({
  title,
  imageSource,
  justifyContent = 'space-evenly',
  testID = TEST_IDS.SummaryCard_Surface_Ancestor,
  children,
}: SummaryCardProps) {
  const { colors } = useZudTheme();
  return (
    <Surface
      testID={testID}
      style={{ width: '100%', elevation: 4, borderRadius: 10, alignItems: 'center', justifyContent: 'center' }}
    >
      <View
        style={{
          width: '100%',
          minHeight: 50,
          alignItems: 'center',
          justifyContent: 'center',
          borderTopLeftRadius: 10,
          borderTopRightRadius: 10,
          backgroundColor: colors.primaryBackground,
        }}
      >
        <EkText.Bold
          testID={TEST_IDS.SummaryCard_EkText_TitleDyn}
          accessibilityRole="header"
          style={{ color: colors.primary, textAlign: 'center', textTransform: 'uppercase' }}
        >
          {title}
        </EkText.Bold>
      </View>
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent,
          width: '100%',
          minHeight: 145,
          padding: 10,
          paddingLeft: 0,
        }}
      >
        <Image
          testID={TEST_IDS.SummaryCard_Image}
          source={imageSource}
          resizeMode="contain"
          style={{ width: '45%', height: 135, marginLeft: 10 }}
        />
        <View
          testID={TEST_IDS.SummaryCard_View_Children}
          style={{
            flexDirection: 'row',
            justifyContent: 'center',
            alignItems: 'flex-start',
            width: '50%',
            marginLeft: 5,
          }}
        >
          {children}
        </View>
      </View>
    </Surface>
  );
}
