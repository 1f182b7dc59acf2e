import { Image, type StyleProp, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '@/core';
import { EkText } from '@/ui/text/EkText';
import { EkTile } from './EkTile';

type EkDisplayTileProps = {
  mode?: 'Text' | 'Image';
  /** The text, or the address of the image. */
  content?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function EkDisplayTile({ mode, content, style, testID = TEST_IDS.DisplayTile_EkTile }: EkDisplayTileProps) {
  return (
    <EkTile testID={testID} width={64} height={64} elevation={8} style={style}>
      <View
        testID={TEST_IDS.DisplayTile_View_Wrapper}
        style={{ height: '100%', alignItems: 'center', justifyContent: 'center' }}
      >
        {mode === 'Text' && (
          <EkText.Bold
            testID={TEST_IDS.DisplayTile_EkTextBold}
            maxFontSizeMultiplier={1.25}
            style={{ textAlign: 'center', padding: 2 }}
          >
            {content}
          </EkText.Bold>
        )}
        {mode === 'Image' && content ? (
          <Image
            testID={TEST_IDS.DisplayTile_CardCover}
            source={{ uri: content }}
            style={{ width: '100%', height: '100%', borderRadius: 6 }}
          />
        ) : null}
      </View>
    </EkTile>
  );
}
