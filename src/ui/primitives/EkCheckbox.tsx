import { Pressable, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { transparentize } from '@/common';
import { TEST_IDS, useZudTheme } from '@/core';
import { Icon } from '@/ui/icons/Icon';
import { EkText } from '@/ui/text/EkText';

type EkCheckboxProps = {
  value?: boolean;
  label?: string;
  onChange?: (value: boolean) => void;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
  testID?: string;
};

export function EkCheckbox({
  value = false,
  label,
  onChange,
  style,
  labelStyle,
  disabled = false,
  testID = TEST_IDS.Checkbox_View_Container,
}: EkCheckboxProps) {
  const { colors } = useZudTheme();
  const boxColor = value ? colors.accentText : transparentize(colors.black, 0.54);

  return (
    <Pressable
      testID={testID}
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      aria-checked={value}
      disabled={disabled}
      onPress={() => onChange?.(!value)}
      style={[{ flexDirection: 'row', alignItems: 'center', maxWidth: '100%' }, style]}
    >
      <Icon
        name={value ? 'checkbox-marked' : 'checkbox-blank-outline'}
        iconColor={disabled ? transparentize(colors.black, 0.26) : boxColor}
        style={{ padding: 6 }}
      />
      <EkText style={[{ flexShrink: 1 }, labelStyle, disabled && { color: colors.gray }]}>{label}</EkText>
    </Pressable>
  );
}
