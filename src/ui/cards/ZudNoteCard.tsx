import { View } from 'react-native';
import { TEST_IDS, useZudTheme, type ZudColorKey } from '@/core';
import { PressableButton } from '@/ui/buttons/PressableButton';
import { ZudIcon } from '@/ui/icons/ZudIcon';
import { getReadableColorKey } from '@/ui/layout/getReadableColorKey';
import { getZudFontColor, type ZudColorType } from '@/ui/layout/getZudFontColor';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudText } from '@/ui/text/ZudText';
import { ZudCard } from './ZudCard';

type ZudNoteCardProps = {
  body: string;
  header?: string;
  icon?: string;
  colorType?: ZudColorType;
  callToAction?: CallToAction;
  testID?: string;
};

type CallToAction = { message: string; action: () => unknown };

export function ZudNoteCard({ body, header, icon, colorType = 'white', callToAction, testID }: ZudNoteCardProps) {
  const { colors } = useZudTheme();
  const color = getReadableColorKey(colors, getZudFontColor(colorType, 'dark'));
  return (
    <ZudCard testID={testID} colorType={colorType} padding={4} gap={4}>
      <ZudContainer flexDirection="row" alignItems="flex-start" gap={2}>
        <View testID={TEST_IDS.ZudNoteCard_View_Icon} style={{ paddingTop: 3 }}>
          {icon && <ZudIcon icon={icon} size="xs" color={color} />}
        </View>
        <ZudContainer flex={1} gap={1}>
          {header && (
            <ZudText.BodyMd fontWeight="bold" color={color}>
              {header}
            </ZudText.BodyMd>
          )}
          <ZudText.BodySm color={color}>{body}</ZudText.BodySm>
        </ZudContainer>
      </ZudContainer>
      {callToAction && <NoteLink {...callToAction} color={color} />}
    </ZudCard>
  );
}

function NoteLink({ message, action, color }: CallToAction & { color: ZudColorKey }) {
  return (
    <PressableButton onPress={action} hitSlop={12} style={({ pressed }) => pressed && { opacity: 0.5 }}>
      <ZudText.ButtonTextMd fontWeight="bold" align="center" color={color} style={{ textDecorationLine: 'underline' }}>
        {message}
      </ZudText.ButtonTextMd>
    </PressableButton>
  );
}
