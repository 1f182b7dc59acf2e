import { type ComponentProps, type ReactElement, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { TextInput } from 'react-native-paper';
import { TEST_IDS, useZudTheme } from '@/core';
import { SheetTextInput } from '@/ui/bottom-sheet/SheetTextInput';
import { FieldErrorText } from '@/ui/form/FieldErrorText';
import { type FieldBinding, useFormField } from '@/ui/form/useFormField';
import { Icon } from '@/ui/icons/Icon';
import { keepKeyboard } from '@/ui/keyboard/dismissKeyboard';
import { EkText } from '@/ui/text/EkText';
import { readNumberPad } from './readNumberPad';
import { DECORATION, toInputGlyph } from './toInputGlyph';
import { type FormatValue, getKeyboardType } from './ZudTextInput';

type PaperTextInputProps = ComponentProps<typeof TextInput>;

export type EkFormTextInputProps = FieldBinding<string> &
  Omit<PaperTextInputProps, 'defaultValue' | 'value' | 'label' | 'onChangeText' | 'onChange'> & {
    label?: string;
    icon?: string;
    iconColor?: string;
    /** Drawn at the right inside the field. */
    customRight?: ReactElement;
    /** Shown below the field while it has no error message. */
    infoText?: string;
    /** Gets the text as it was typed, before `formatValue`. */
    customOnChange?: (text: string) => void;
    formatValue?: FormatValue;
    onChangeText?: (text: string) => void;
    handleInputSubmit?: () => void;
    /** Within a bottom sheet, which then makes room for the keyboard. */
    useOnBottomSheet?: boolean;
  };

export function EkFormTextInput({
  name,
  label,
  icon,
  iconColor,
  placeholder = '',
  mode = 'outlined',
  defaultValue,
  rules,
  disabled: isDisabled,
  customRight,
  infoText,
  customOnChange,
  formatValue,
  onChangeText,
  handleInputSubmit,
  blurOnSubmit = false,
  keyboardType = 'default',
  autoCorrect = false,
  autoCapitalize = 'sentences',
  numberOfLines,
  useOnBottomSheet,
  testID = TEST_IDS.FormTextInput_TextInput,
  accessibilityLabel = label,
  ...props
}: EkFormTextInputProps) {
  const { value, onChange, onBlur, frame } = useFormField({ name, rules, defaultValue: defaultValue ?? '' });
  const text = value ?? '';
  const disabled = isDisabled ?? rules?.disabled;
  // The field itself draws no other kinds.
  const isOwnKind = customRight?.type === TextInput.Icon || customRight?.type === TextInput.Affix;
  const standsApart = Boolean(customRight) && !isOwnKind;
  const [rightWidth, setRightWidth] = useState(0);

  return (
    <View
      testID={TEST_IDS.FormTextInput_View}
      style={{ paddingBottom: 8 }}
      onStartShouldSetResponder={() => true}
      onTouchStart={keepKeyboard}
    >
      <View>
        <TextInput
          dense
          testID={testID}
          accessibilityLabel={accessibilityLabel}
          label={frame.required ? `${label ?? ''}*` : (label ?? '')}
          placeholder={placeholder}
          mode={mode}
          error={frame.isError}
          value={text}
          onChangeText={(typed: string) => {
            customOnChange?.(typed);
            const read = readNumberPad(typed, keyboardType);
            const formatted = formatValue?.(read, text) ?? read;
            onChange(formatted);
            onChangeText?.(formatted);
          }}
          onBlur={onBlur}
          onSubmitEditing={handleInputSubmit}
          blurOnSubmit={blurOnSubmit}
          keyboardType={getKeyboardType(keyboardType, formatValue)}
          autoCorrect={autoCorrect}
          autoCapitalize={autoCapitalize}
          multiline={Boolean(numberOfLines)}
          numberOfLines={numberOfLines}
          lineBreakModeIOS={Platform.OS === 'ios' ? 'tail' : undefined}
          disabled={disabled}
          aria-disabled={disabled}
          // The label on the frame has no room to grow further.
          maxFontSizeMultiplier={1.25}
          left={
            icon && (
              <TextInput.Icon
                icon={toInputGlyph(icon)}
                color={iconColor}
                {...DECORATION}
                testID={TEST_IDS.FormTextInput_TextInputIcon}
              />
            )
          }
          right={isOwnKind ? customRight : undefined}
          contentStyle={standsApart ? { paddingRight: rightWidth + 2 * MARGIN } : undefined}
          render={
            useOnBottomSheet
              ? field => <SheetTextInput {...field} testID={TEST_IDS.FormTextInput_BottomSheetTextInput} />
              : undefined
          }
          {...props}
        />
        {standsApart && (
          <View style={styles.right} onLayout={event => setRightWidth(event.nativeEvent.layout.width)}>
            {customRight}
          </View>
        )}
      </View>
      {infoText && !frame.helperText && <InfoText>{infoText}</InfoText>}
      {frame.helperText && (
        <FieldErrorText
          padding="none"
          testID={TEST_IDS.FormTextInput_HelperText}
          style={{ paddingVertical: 0, fontSize: 10 }}
        >
          {frame.helperText}
        </FieldErrorText>
      )}
    </View>
  );
}

const MARGIN = 8;

const styles = StyleSheet.create({
  // Below the upper edge stands the label.
  right: { position: 'absolute', right: MARGIN, top: 6, bottom: 0, justifyContent: 'center' },
});

function InfoText({ children }: { children: string }) {
  return (
    <View
      testID={TEST_IDS.FormTextInput_View_Ancestor}
      style={{ flexDirection: 'row', alignItems: 'center', marginTop: 8, marginLeft: 10 }}
    >
      <Icon
        name="information-outline"
        size={14}
        iconColor={useZudTheme().colors.primary}
        testID={TEST_IDS.FormTextInput_MaterialCommunityIcons_InfoOutline}
      />
      <EkText
        testID={TEST_IDS.InfoText_EkText}
        style={{ fontStyle: 'italic', fontSize: 11, marginLeft: 3, maxWidth: 250 }}
      >
        {children}
      </EkText>
    </View>
  );
}
