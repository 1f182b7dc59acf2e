import type { PropsWithChildren } from 'react';
import { Pressable, View } from 'react-native';
import type { ZudColorKey } from '@/core';
import { useSinglePress } from '@/ui/buttons/useSinglePress';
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
  const press = useSinglePress(action);
  return (
    <Pressable testID={testId} accessibilityRole="button" disabled={disabled} onPress={press} style={{ flex: 1 }}>
      {({ pressed }) => (
        <View style={{ flex: 1, opacity: disabled ? 0.5 : pressed ? 0.2 : 1 }}>
          <ZudTile backgroundColor={backgroundColor}>{children}</ZudTile>
        </View>
      )}
    </Pressable>
  );
}
