import type { ComponentProps, PropsWithChildren } from 'react';
import { View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { ZudButton } from '@/ui/buttons/ZudButton';
import { ZudHelperText } from '@/ui/inputs/ZudHelperText';
import { keepKeyboard } from '@/ui/keyboard/dismissKeyboard';
import { EkText } from '@/ui/text/EkText';
import { SheetCancelButton } from './SheetCancelButton';
import { SheetScrollView } from './SheetScrollView';
import { SheetTextInput } from './SheetTextInput';

type BottomSheetWithTextInputProps = PropsWithChildren<
  Omit<ComponentProps<typeof SheetTextInput>, 'value' | 'onChangeText' | 'placeholder'> & {
    value?: string;
    setValue: (text: string) => void;
    errorMessage?: string;
    loading?: boolean;
    handleSubmit: (text: string) => unknown;
    placeholderText?: string;
    submitLabel?: string;
    title?: string;
    description?: string;
  }
>;

/** The body of a sheet that asks for one short text. It only works inside the app's sheet. */
export function BottomSheetWithTextInput({
  value = '',
  setValue,
  errorMessage,
  loading = false,
  handleSubmit,
  placeholderText,
  submitLabel = 'Apply',
  title,
  description,
  children,
  ...input
}: BottomSheetWithTextInputProps) {
  const { colors } = useZudTheme();
  return (
    <SheetScrollView
      testID={TEST_IDS.BottomSheetWithTextInput_View_Ancestor}
      contentContainerStyle={{
        width: '100%',
        maxWidth: 448,
        alignSelf: 'center',
        paddingHorizontal: 24,
        paddingBottom: 32,
        gap: 16,
      }}
    >
      {!!title && (
        <EkText.Bold
          testID={TEST_IDS.BottomSheetWithTextInput_EkTextBold_Title}
          size={20}
          style={{ textAlign: 'center' }}
          role="heading"
        >
          {title}
        </EkText.Bold>
      )}
      {!!description && (
        <EkText
          testID={TEST_IDS.BottomSheetWithTextInput_EkText_Description}
          size={16}
          numberOfLines={16}
          ellipsizeMode="tail"
          style={{ textAlign: 'center', color: colors.primary }}
        >
          {description}
        </EkText>
      )}
      {children}
      <View style={{ gap: 4 }}>
        <SheetTextInput
          testID={TEST_IDS.BottomSheetWithTextInput_BottomSheetTextInput}
          accessibilityLabel={placeholderText || title}
          placeholderTextColor={colors.gray}
          {...input}
          onTouchStart={keepKeyboard}
          value={value}
          onChangeText={setValue}
          placeholder={placeholderText}
          style={[
            {
              width: '100%',
              padding: 12,
              fontSize: 16,
              borderWidth: 1,
              borderRadius: 5,
              borderColor: errorMessage ? colors.error : colors.black,
            },
            input.style,
          ]}
        />
        {!!errorMessage && <ZudHelperText message={errorMessage} type="error" />}
      </View>
      <ZudButton
        testID={TEST_IDS.BottomSheetWithTextInput_EkButton_Submit}
        buttonType="filled"
        colorType="accent"
        size="sm"
        fullWidth
        label={submitLabel}
        loading={loading}
        disabled={!value || loading}
        onPress={() => handleSubmit(value)}
      />
      <SheetCancelButton />
    </SheetScrollView>
  );
}
