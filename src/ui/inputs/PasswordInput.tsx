import { type ComponentProps, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { TextInput } from 'react-native-paper';
import { TEST_IDS, useZudTheme } from '@/core';
import { FieldErrorText } from '@/ui/form/FieldErrorText';
import { type FieldBinding, useFormField } from '@/ui/form/useFormField';
import { toInputGlyph } from './toInputGlyph';

type PaperTextInputProps = ComponentProps<typeof TextInput>;

type PasswordInputProps = FieldBinding<string> &
  Omit<PaperTextInputProps, 'defaultValue' | 'value' | 'label' | 'children'> & {
    label?: string;
    /** What stands below the field, given the password typed so far. */
    children?: (password: string) => ReactNode;
  };

export function PasswordInput({
  name,
  defaultValue,
  rules,
  label,
  disabled = false,
  children,
  ...props
}: PasswordInputProps) {
  const { colors } = useZudTheme();
  const [isHidden, setIsHidden] = useState(true);
  const { value, onChange, onBlur, frame } = useFormField({ name, rules, defaultValue: defaultValue ?? '' });
  const password = value ?? '';

  return (
    <>
      <View testID={TEST_IDS.PasswordInput_View_Ancestor}>
        <TextInput
          accessibilityLabel={label}
          {...props}
          mode="flat"
          label={label}
          value={password}
          onChangeText={onChange}
          onBlur={onBlur}
          secureTextEntry={isHidden}
          autoCapitalize="none"
          autoCorrect={false}
          error={frame.isError}
          disabled={disabled}
          aria-disabled={disabled}
          underlineColor={colors.gray}
          activeUnderlineColor={colors.primary}
          placeholderTextColor={colors.gray}
          style={{ backgroundColor: 'transparent' }}
          right={
            <TextInput.Icon
              icon={toInputGlyph(isHidden ? 'eye-off' : 'eye')}
              color={colors.primary}
              forceTextInputFocus={false}
              onPress={() => setIsHidden(!isHidden)}
              accessibilityLabel={isHidden ? 'Show password' : 'Hide password'}
              testID={TEST_IDS.PasswordInput_MaterialCommunityIcons}
            />
          }
        />
        {frame.helperText && <FieldErrorText>{frame.helperText}</FieldErrorText>}
      </View>
      {children?.(password)}
    </>
  );
}
