import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useZudTheme, type ZudColorKey } from '@/core';

export type ZudCardHeaderProps = { left?: ReactNode; right?: ReactNode; backgroundColor?: ZudColorKey };

/** A low band at the top of a card. */
export function ZudCardHeader({ left, right, backgroundColor }: ZudCardHeaderProps) {
  const { colors } = useZudTheme();
  const justifyContent = left && right ? 'space-between' : right ? 'flex-end' : 'flex-start';
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent,
        minHeight: 24,
        backgroundColor: backgroundColor && colors[backgroundColor],
      }}
    >
      {left}
      {right}
    </View>
  );
}
