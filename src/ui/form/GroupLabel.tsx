import type { PropsWithChildren } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { EkText } from '@/ui/text/EkText';

type GroupLabelProps = PropsWithChildren<{ style?: StyleProp<TextStyle> }>;

export function GroupLabel({ style, children }: GroupLabelProps) {
  return <EkText.Medium style={[{ color: 'rgba(0, 0, 0, 0.54)' }, style]}>{children}</EkText.Medium>;
}
