import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useZudTheme } from '@/core';
import { Icon } from '@/ui/icons/Icon';
import { getBorderRadius } from '@/ui/layout/getBorderRadius';

/** Fills the place of an image that there is not: with an icon, or with what it is given. */
export function NoImage({ icon = 'cancel', children }: PropsWithChildren<{ icon?: string }>) {
  const { colors } = useZudTheme();
  return (
    <View
      style={{
        width: '100%',
        height: '100%',
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: colors.grayLight,
        borderRadius: getBorderRadius('md'),
      }}
    >
      {children ?? <Icon name={icon} size={40} iconColor={colors.grayMedium2} />}
    </View>
  );
}
