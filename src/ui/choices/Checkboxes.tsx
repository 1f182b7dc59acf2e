import type { StyleProp, ViewStyle } from 'react-native';
import { useZudTheme } from '@/core';
import { type FieldBinding, useFormField } from '@/ui/form/useFormField';
import { EkCheckbox } from '@/ui/primitives/EkCheckbox';
import type { ChoiceItem, ChoiceValue } from './ChoiceItem';

type CheckboxesProps = FieldBinding<ChoiceValue[]> & {
  items: readonly ChoiceItem[];
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
};

/** The field holds the checked values in the order in which they were checked. */
export function Checkboxes({ name, defaultValue, rules, items, style, disabled }: CheckboxesProps) {
  const field = useFormField({ name, rules, defaultValue: defaultValue ?? [] });
  const checked = field.value ?? [];
  const { colors } = useZudTheme();
  const checkedLabel = { fontWeight: 'bold', color: colors.accentText } as const;

  return items.map(({ label, value }) => (
    <EkCheckbox
      key={value}
      label={label}
      value={checked.includes(value)}
      onChange={isChecked =>
        field.onChange(isChecked ? [...checked, value] : checked.filter(checkedValue => checkedValue !== value))
      }
      disabled={disabled}
      style={style}
      labelStyle={[{ fontSize: 16 }, checked.includes(value) && checkedLabel]}
    />
  ));
}
