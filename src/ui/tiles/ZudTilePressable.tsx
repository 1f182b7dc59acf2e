import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import type { ZudColorKey } from '@/core';
import { PressableButton } from '@/ui/buttons/PressableButton';
import { ZudTile } from './ZudTile';

type ZudTilePressableProps = PropsWithChildren<{
  /** While a promise that it returns is pending, further presses are refused. */
  action?: () => unknown;
  backgroundColor?: ZudColorKey;
  testId?: string;
  disabled?: boolean;
}>;

export function ZudTilePressable({
  children,
  action,
  backgroundColor,
  testId,
  disabled = false,
}: ZudTilePressableProps) {
  return (
    <PressableButton testID={testId} disabled={disabled} onPress={action} style={{ flex: 1 }}>
      {({ pressed }) => (
        <View style={{ flex: 1, opacity: disabled ? 0.5 : pressed ? 0.2 : 1 }}>
          <ZudTile backgroundColor={backgroundColor}>{children}</ZudTile>
        </View>
      )}
    </PressableButton>
  );
}
