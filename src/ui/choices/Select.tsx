import { type Ref, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useZudTheme } from '@/core';
import { ListPicker, type ListPickerHandle } from '@/sdk/list-picker';
import { type FieldBinding, useFormField } from '@/ui/form/useFormField';
import { EkChevronDown } from '@/ui/primitives/EkChevrons';
import type { ChoiceItem, ChoiceValue } from './ChoiceItem';
import { EkInputLayOut } from './EkInputLayOut';
import { FieldErrorLine } from './FieldErrorLine';

type SelectProps = FieldBinding<ChoiceValue> & {
  ref?: Ref<ListPickerHandle>;
  label?: string;
  items: readonly ChoiceItem[];
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  borderStyle?: StyleProp<ViewStyle>;
  showIcon?: boolean;
  /** Called on the "Done" button of iOS's list. */
  onInputSubmit?: () => void;
  onValueChange?: (value: ChoiceValue | null) => void;
  testID?: string;
};

export function Select({
  ref,
  name,
  label,
  items,
  defaultValue,
  disabled,
  rules,
  containerStyle,
  borderStyle,
  showIcon = true,
  onInputSubmit,
  onValueChange,
  testID,
}: SelectProps) {
  const { colors, fonts } = useZudTheme();
  const [isOpen, setIsOpen] = useState(false);
  const { value, onChange, frame } = useFormField({ name, rules, defaultValue: defaultValue ?? null });

  const isDisabled = disabled ?? frame.disabled;

  return (
    <>
      <EkInputLayOut
        containerStyle={containerStyle}
        borderStyle={borderStyle}
        label={label}
        value={value}
        isError={frame.isError}
        isFocused={isOpen}
        required={frame.required}
      >
        {showIcon && (
          <View style={styles.icon}>
            <EkChevronDown color={colors.gray} />
          </View>
        )}
        <ListPicker
          ref={ref}
          testID={testID}
          accessibilityLabel={label}
          onOpen={() => setIsOpen(true)}
          onClose={() => setIsOpen(false)}
          items={[{ label: 'Select an item...', value: null }, ...items]}
          value={value ?? null}
          onChange={chosen => {
            onChange(chosen);
            onValueChange?.(chosen);
          }}
          onDone={onInputSubmit}
          disabled={isDisabled}
          style={{ ...fonts.regular, ...styles.text, color: isDisabled ? colors.gray : colors.text }}
        />
      </EkInputLayOut>
      <FieldErrorLine message={frame.helperText} />
    </>
  );
}

const styles = StyleSheet.create({
  icon: { position: 'absolute', right: 4, top: 0, bottom: 0, justifyContent: 'center', pointerEvents: 'none' },
  text: { fontSize: 16, height: 38, lineHeight: 38, paddingLeft: 14, paddingRight: 48 },
});
