import type { StyleProp, TextStyle } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { Icon } from '@/ui/icons/Icon';

type OptionsListItemIconProps = {
  icon?: string | null;
  active?: boolean;
  style?: StyleProp<TextStyle>;
  testID?: string;
};

export function OptionsListItemIcon({
  icon,
  active = true,
  style,
  testID = TEST_IDS.OptionsListItemIcon_MaterialCommunityIcons,
}: OptionsListItemIconProps) {
  const { colors } = useZudTheme();
  return icon ? (
    <Icon testID={testID} name={icon} size={22} iconColor={colors[active ? 'accentText' : 'gray']} style={style} />
  ) : null;
}
