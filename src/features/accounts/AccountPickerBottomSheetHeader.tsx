import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkText } from '@/ui';

interface AccountPickerBottomSheetHeaderProps {
  header: string;
  containerStyles?: StyleProp<ViewStyle>;
}

export function AccountPickerBottomSheetHeader({ header, containerStyles }: AccountPickerBottomSheetHeaderProps) {
  const { colors } = useZudTheme();
  return (
    <View
      testID={TEST_IDS.AccountPickerBottomSheetHeader_View_Container}
      style={[{ width: '100%', alignItems: 'center', justifyContent: 'center' }, containerStyles]}
    >
      <EkText.Bold
        testID={TEST_IDS.AccountPickerBottomSheet_AccountPickerBottomSheetHeader}
        role="heading"
        size={16}
        numberOfLines={1}
        ellipsizeMode="tail"
        style={{ color: colors.primary }}
      >
        {header}
      </EkText.Bold>
    </View>
  );
}
