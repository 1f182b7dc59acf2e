import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { ListPicker } from '@/sdk/list-picker';
import { FieldErrorText } from '@/ui/form/FieldErrorText';
import { type FieldBinding, useFormField } from '@/ui/form/useFormField';
import { Icon } from '@/ui/icons/Icon';
import type { ChoiceItem, ChoiceValue } from './ChoiceItem';
import { EkInputLayOut } from './EkInputLayOut';

type EkFormSelectInputProps = FieldBinding<ChoiceValue> & {
  items: readonly ChoiceItem[];
  label?: string;
  icon?: string;
  iconColor?: string;
  handleChange?: (value: ChoiceValue | null) => void;
  testID?: string;
};

/** The older select, in the frame with a floating label. */
export function EkFormSelectInput({
  name,
  items,
  rules,
  label,
  defaultValue,
  icon = 'chevron-down',
  iconColor = 'black',
  handleChange,
  testID = TEST_IDS.FormSelectInput_View_PickerContainer,
}: EkFormSelectInputProps) {
  const { colors, fonts } = useZudTheme();
  const [isOpen, setIsOpen] = useState(false);
  const { value, onChange, frame } = useFormField({ name, rules, defaultValue: defaultValue ?? null });

  return (
    <View testID={TEST_IDS.FormSelectInput_View_Ancestor}>
      <EkInputLayOut
        inputHeight={56}
        borderStyle={{ borderRadius: 5 }}
        label={label}
        required={frame.required}
        value={value}
        isError={frame.isError}
        isFocused={isOpen}
      >
        <View style={styles.icon}>
          <Icon name={icon} size={25} iconColor={iconColor} />
        </View>
        <ListPicker
          testID={testID}
          accessibilityLabel={label}
          onOpen={() => setIsOpen(true)}
          onClose={() => setIsOpen(false)}
          items={[{ label: '', value: null, color: colors.gray }, ...items]}
          value={value ?? null}
          onChange={chosen => {
            onChange(chosen);
            handleChange?.(chosen);
          }}
          disabled={frame.disabled}
          style={{ ...fonts.regular, ...styles.text, color: frame.disabled ? colors.gray : colors.text }}
        />
      </EkInputLayOut>
      {frame.isError && (
        <View testID={TEST_IDS.FormSelectInput_View_HelpText}>
          <FieldErrorText testID={TEST_IDS.FormSelectInput_HelperText} style={{ fontSize: 10 }}>
            {frame.helperText ?? 'Validation Error'}
          </FieldErrorText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { position: 'absolute', right: 8, top: 0, bottom: 0, justifyContent: 'center', pointerEvents: 'none' },
  text: { fontSize: 16, height: 42, lineHeight: 42, paddingLeft: 12, paddingRight: 40 },
});
