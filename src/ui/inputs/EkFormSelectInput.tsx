import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HelperText } from 'react-native-paper';
import { TEST_IDS, useZudTheme } from '@/core';
import { ListPicker } from '@/sdk/list-picker';
import type { ChoiceItem } from '@/ui/form/Checkboxes';
import { EkInputLayOut } from '@/ui/form/EkInputLayOut';
import { type FormFieldProps, useFormField } from '@/ui/form/useFormField';
import { Icon } from '@/ui/icons/Icon';

export type EkFormSelectInputProps = Pick<FormFieldProps<ChoiceItem['value']>, 'name' | 'defaultValue' | 'rules'> & {
  items: readonly ChoiceItem[];
  label?: string;
  icon?: string;
  iconColor?: string;
  handleChange?: (value: ChoiceItem['value'] | null) => void;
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
}: EkFormSelectInputProps) {
  const { colors, fonts } = useZudTheme();
  const [isOpen, setIsOpen] = useState(false);
  const { value, onChange, frame } = useFormField(
    { name, rules, defaultValue, watchDefaultValue: false },
    defaultValue ?? null,
  );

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
          testID={TEST_IDS.FormSelectInput_View_PickerContainer}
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
          <HelperText type="error" testID={TEST_IDS.FormSelectInput_HelperText} style={{ fontSize: 10 }}>
            {frame.helperText ?? 'Validation Error'}
          </HelperText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { position: 'absolute', right: 8, top: 0, bottom: 0, justifyContent: 'center', pointerEvents: 'none' },
  text: { fontSize: 16, height: 42, lineHeight: 42, paddingLeft: 12, paddingRight: 40 },
});
