import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '@/core';
import { OptionsListItem, type OptionsListOption } from './OptionsListItem';
import type { OptionStyles } from './useOptionsListItemStyles';

type OptionsListProps = OptionStyles & {
  options: OptionsListOption[];
  scroll?: boolean;
  viewStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

export function OptionsList({ options, scroll = false, viewStyle, testID, ...itemStyles }: OptionsListProps) {
  const rows = options.map((option, index) => (
    <OptionsListItem
      key={`${option.label}${option.iconLeft}`}
      option={option}
      lastItem={index === options.length - 1}
      {...itemStyles}
    />
  ));
  return scroll ? (
    <ScrollView testID={testID ?? TEST_IDS.OptionsList_ScrollView} style={viewStyle}>
      {rows}
    </ScrollView>
  ) : (
    <View testID={testID ?? TEST_IDS.OptionsList_View} style={viewStyle}>
      {rows}
    </View>
  );
}
