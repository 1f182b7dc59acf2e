import { View } from 'react-native';
import { TEST_IDS } from '@/core';
import { EkButton } from '@/ui/buttons/EkButton';
import { EkText } from '@/ui/text/EkText';
import { EkTitle } from '@/ui/text/EkTitle';

type NoActivityCardProps = { headlineText: string; bodyText: string; buttonText: string; navigate?: () => void };

/** Stands in the place of a history that has yet to begin, with the way to begin it. */
export function NoActivityCard({ headlineText, bodyText, buttonText, navigate }: NoActivityCardProps) {
  return (
    <View testID={TEST_IDS.NoActivityCard_View_Ancestor} style={{ width: '100%', padding: 20, gap: 20 }}>
      <View testID={TEST_IDS.NoActivityCard_View_TxtContainer} style={{ gap: 12 }}>
        <EkTitle testID={TEST_IDS.NoActivityCard_EkTitle_Headline} role="heading" size={22} style={CENTERED}>
          {headlineText}
        </EkTitle>
        {!!bodyText && (
          <EkText.Bold testID={TEST_IDS.NoActivityCard_EkText_Body} style={CENTERED}>
            {bodyText}
          </EkText.Bold>
        )}
      </View>
      {navigate && (
        <EkButton testID={TEST_IDS.NoActivityCard_EkButton_ButtonText} mode="outlined" onPress={navigate}>
          {buttonText}
        </EkButton>
      )}
    </View>
  );
}

const CENTERED = { textAlign: 'center' } as const;
