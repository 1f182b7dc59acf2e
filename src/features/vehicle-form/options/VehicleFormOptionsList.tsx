import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TEST_IDS, useZudTheme } from '@/core';
import { OptionsList, type OptionsListOption } from '@/ui';

export function VehicleFormOptionsList({ options }: { options: OptionsListOption[] }) {
  const { colors } = useZudTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      testID={TEST_IDS.VehicleFormOptionsList_View_OptionsList}
      style={{ flex: 1, paddingBottom: bottom, backgroundColor: colors.surface }}
    >
      <OptionsList scroll options={options} />
    </View>
  );
}
