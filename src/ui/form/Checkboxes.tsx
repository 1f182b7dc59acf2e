import type { StyleProp, ViewStyle } from 'react-native';
import { useZudTheme } from '@/core';
import { getReadableColorKey } from '@/ui/layout/getReadableColorKey';
import { EkCheckbox } from '@/ui/primitives/EkCheckbox';
import { type FormFieldProps, useFormField } from './useFormField';

export type ChoiceItem = {
  label: string;
  value: string | number;
};

export type CheckboxesProps = Pick<FormFieldProps<ChoiceItem['value'][]>, 'name' | 'defaultValue' | 'rules'> & {
  items: readonly ChoiceItem[];
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
};

/** The field holds the checked values in the order in which they were checked. */
export function Checkboxes({ name, defaultValue, rules, items, style, disabled }: CheckboxesProps) {
  const field = useFormField({ name, rules, defaultValue, watchDefaultValue: false }, defaultValue ?? []);
  const checked = field.value ?? [];
  const { colors } = useZudTheme();
  const checkedLabel = { fontWeight: 'bold', color: colors[getReadableColorKey(colors, 'accent')] } as const;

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
