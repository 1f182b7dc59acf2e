import { type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, Platform, TextInput, type TextInputProps } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { keepKeyboard } from '@/ui/keyboard/dismissKeyboard';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { getInputHeight, getInputLineHeight } from './getInputHeight';
import { readNumberPad } from './readNumberPad';
import { ZudInputLayout, type ZudInputLayoutProps } from './ZudInputLayout';

export type ZudTextInputProps = Omit<ZudInputLayoutProps, 'children' | 'onPressBox' | 'onTouchBox'> &
  Pick<
    TextInputProps,
    | 'testID'
    | 'accessibilityLabel'
    | 'blurOnSubmit'
    | 'onBlur'
    | 'onFocus'
    | 'keyboardType'
    | 'autoCapitalize'
    | 'autoComplete'
    | 'autoFocus'
    | 'secureTextEntry'
  > & {
    ref?: Ref<Focusable>;
    value?: string | null;
    formatValue?: FormatValue;
    onChangeText?: (text: string) => void;
    /** Called on the keyboard's submit key, which closes the keyboard unless this goes on to another field. */
    handleInputSubmit?: () => void;
    disabled?: boolean;
  };

type Focusable = { focus: () => void };

/** Gives what a typed text becomes; nothing leaves it as typed. */
export type FormatValue = (text: string, currentValue: string) => string | null | undefined;

export function ZudTextInput({
  ref,
  label,
  placeholder,
  testID = TEST_IDS.ZudTextInput_TextInput,
  accessibilityLabel = label ?? placeholder,
  value,
  formatValue,
  onChangeText,
  handleInputSubmit,
  blurOnSubmit = false,
  onBlur,
  onFocus,
  disabled = false,
  keyboardType = 'default',
  autoCapitalize = 'sentences',
  autoComplete,
  numberOfLines = 1,
  autoFocus,
  secureTextEntry = false,
  ...layout
}: ZudTextInputProps) {
  const { colors, fonts } = useZudTheme();
  const { isTablet } = useGetDeviceType();
  const [isFocused, setIsFocused] = useState(false);
  const input = useRef<TextInput>(null);
  // What was typed stands for one drawing: a dialog hears of its owner's new value only with the next. Each letter would
  // be taken back meanwhile, so that the cursor jumps and letters typed quickly get lost.
  const [latest, setLatest] = useState<string>();
  useLayoutEffect(() => setLatest(undefined));
  const text = latest ?? value ?? '';
  const focus = () => input.current?.focus();
  useImperativeHandle(ref, () => ({ focus }));
  const openKeyboard = () => {
    // Android's back key hides the keyboard but leaves the focus. A field that has it would not ask for the keyboard.
    if (Platform.OS === 'android' && !Keyboard.isVisible()) input.current?.blur();
    focus();
  };

  return (
    <ZudInputLayout
      hasValue={Boolean(text)}
      isFocused={isFocused}
      disabled={disabled}
      numberOfLines={numberOfLines}
      label={label}
      placeholder={placeholder}
      onPressBox={disabled ? undefined : openKeyboard}
      onTouchBox={keepKeyboard}
      {...layout}
    >
      <TextInput
        ref={input}
        testID={testID}
        accessibilityLabel={accessibilityLabel}
        aria-disabled={disabled}
        value={text}
        onChangeText={typed => {
          const read = readNumberPad(typed, keyboardType);
          const next = formatValue?.(read, text) ?? read;
          setLatest(next);
          onChangeText?.(next);
        }}
        onFocus={event => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={event => {
          setIsFocused(false);
          onBlur?.(event);
        }}
        onSubmitEditing={() => {
          handleInputSubmit?.();
          // Forms move the focus with a timer, too, and Android mixes up timers of the same millisecond. Closed before
          // that, the keyboard would open again at once.
          setTimeout(() => input.current?.blur(), 1);
        }}
        blurOnSubmit={blurOnSubmit}
        editable={!disabled}
        keyboardType={getKeyboardType(keyboardType, formatValue)}
        autoCapitalize={autoCapitalize}
        autoComplete={autoComplete}
        autoCorrect={false}
        autoFocus={autoFocus}
        secureTextEntry={secureTextEntry}
        multiline={numberOfLines > 1}
        numberOfLines={numberOfLines}
        allowFontScaling={false}
        selectionColor={colors.primary}
        cursorColor={colors.primary}
        style={[
          fonts.regular,
          getInputHeight(isTablet, numberOfLines),
          getInputLineHeight(isTablet),
          {
            color: disabled ? colors.info : colors.text,
            padding: 0,
            ...NO_OUTLINE,
            textAlignVertical: numberOfLines > 1 ? 'top' : 'center',
          },
        ]}
      />
    </ZudInputLayout>
  );
}

/** Suggestions of the keyboard would fight with a formatter; Android's keyboard for visible passwords has none. */
export function getKeyboardType(keyboardType: TextInputProps['keyboardType'], formatValue?: FormatValue) {
  return formatValue && keyboardType === 'default' ? 'visible-password' : keyboardType;
}

/** Browsers mark the focused input themselves; here its frame does. */
export const NO_OUTLINE = { outlineStyle: 'solid', outlineWidth: 0 } as const;
