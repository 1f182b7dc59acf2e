import type { PropsWithChildren } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { EkText } from '@/ui/text/EkText';

type GroupLabelProps = PropsWithChildren<{ style?: StyleProp<TextStyle>; testID?: string }>;

export function GroupLabel({ style, testID, children }: GroupLabelProps) {
  return (
    <EkText.Medium testID={testID} style={[{ color: 'rgba(0, 0, 0, 0.54)' }, style]}>
      {children}
    </EkText.Medium>
  );
}
