import type { PropsWithChildren } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useStyles } from './useStyles';

/** Stands at the bottom of a screen, clear of the system's home area. */
export function ZudFooter({ children }: PropsWithChildren) {
  return <View style={useFooterStyle({ borderTopWidth: 1, paddingHorizontal: 16 })}>{children}</View>;
}

export function OldZudFooter({ children }: PropsWithChildren) {
  return <View style={useFooterStyle({ borderTopWidth: 0.5, paddingHorizontal: '10%' })}>{children}</View>;
}

function useFooterStyle(style: ViewStyle) {
  return useStyles<ViewStyle>(({ colors }, insets) => ({
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: 20,
    paddingBottom: Math.max(insets.bottom, 20) + 5,
    borderColor: colors.grayMedium,
    backgroundColor: colors.surface,
    ...style,
  }));
}
