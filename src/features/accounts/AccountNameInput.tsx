import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { keepKeyboard, SheetTextInput } from '@/ui';
import { useAccountNameReplacement } from './useAccountNameReplacement';

interface AccountNameInputProps {
  value: string;
  setValue: (value: string) => void;
  viewStyle?: StyleProp<ViewStyle>;
  inputStyles?: StyleProp<TextStyle>;
}

/** Only works inside the app's bottom sheet. */
export function AccountNameInput({ value, setValue, viewStyle, inputStyles }: AccountNameInputProps) {
  const { colors } = useZudTheme();
  const { lowerCaseSingular } = useAccountNameReplacement();
  const placeholder = `Enter ${lowerCaseSingular} nickname*`;

  return (
    <View style={viewStyle}>
      <SheetTextInput
        testID={TEST_IDS.AccountPickerBottomSheetWithEdit_AccountNameInput}
        accessibilityLabel={placeholder}
        onTouchStart={keepKeyboard}
        value={value}
        onChangeText={setValue}
        placeholder={placeholder}
        placeholderTextColor={colors.grayDark}
        style={[
          {
            minHeight: 38,
            paddingHorizontal: 8,
            fontSize: 16,
            borderWidth: 1,
            borderRadius: 4,
            borderColor: value ? colors.black : colors.error,
          },
          inputStyles,
        ]}
      />
    </View>
  );
}
