import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '@/core';
import { Icon } from '@/ui/icons/Icon';

type EkChevronProps = { size?: number; style?: StyleProp<ViewStyle>; color?: string; testID?: string };

export function EkChevronDown({ size = 25, ...props }: EkChevronProps) {
  return <Chevron name="chevron-down" size={size} {...props} />;
}

export function EkChevronRight({ size = 30, ...props }: EkChevronProps) {
  return <Chevron name="chevron-right" size={size} testID={TEST_IDS.ChevronRight_IconButton} {...props} />;
}

type ChevronProps = EkChevronProps & { name: string; size: number };

// As large as an icon button, to stand in line with them; what it points out is pressed elsewhere.
function Chevron({ name, size, style, color = 'black', testID }: ChevronProps) {
  const length = size * 1.5;
  return (
    <View style={[{ width: length, height: length, alignItems: 'center', justifyContent: 'center' }, style]}>
      <Icon name={name} size={size} iconColor={color} testID={testID} />
    </View>
  );
}
