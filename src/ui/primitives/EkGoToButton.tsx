import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { Icon } from '@/ui/icons/Icon';
import { EkText } from '@/ui/text/EkText';
import { EkTouchablePrimary } from './EkTouchables';

type EkGoToButtonProps = PropsWithChildren<{ onPress?: () => void; testID?: string }>;

/** A button that leads out of the screen, or out of the app. */
export function EkGoToButton({ onPress, testID = TEST_IDS.EkGoToButton_Button, children }: EkGoToButtonProps) {
  const { colors } = useZudTheme();
  return (
    <EkTouchablePrimary testID={testID} onPress={onPress}>
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'center',
          gap: 8,
          width: '100%',
          paddingVertical: 20,
          paddingHorizontal: 8,
          borderWidth: 1,
          borderColor: colors.primary,
        }}
      >
        <Icon name="open-in-new" size={16} />
        <EkText.Medium style={{ color: colors.primary, flexShrink: 1 }}>{children}</EkText.Medium>
      </View>
    </EkTouchablePrimary>
  );
}
