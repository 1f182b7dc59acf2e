import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { useZudTheme } from '@/core';

/** What a list gives all of its rows, and a row has of its own, which wins. */
export type OptionStyles = { pressableStyle?: StyleProp<ViewStyle>; labelStyle?: StyleProp<TextStyle> };

type OptionsListItemStylesInput = OptionStyles & { option: OptionStyles & { active?: boolean }; lastItem?: boolean };

export function useOptionsListItemStyles({ option, lastItem, pressableStyle, labelStyle }: OptionsListItemStylesInput) {
  const { colors } = useZudTheme();
  const pressable: StyleProp<ViewStyle> = [
    {
      width: '100%',
      padding: 15,
      borderColor: colors.grayLight,
      borderTopWidth: 1,
      borderBottomWidth: lastItem ? 1 : 0,
    },
    pressableStyle,
    option.pressableStyle,
  ];
  const label: StyleProp<TextStyle> = [
    { flexShrink: 1, fontWeight: '600', color: option.active === false ? colors.gray : colors.primary },
    labelStyle,
    option.labelStyle,
  ];
  return { pressable, row: { flexDirection: 'row', alignItems: 'center', width: '100%' } as const, label };
}
