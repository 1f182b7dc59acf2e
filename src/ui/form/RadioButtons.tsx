import { TEST_IDS } from '@/core';
import type { ChoiceItem } from './Checkboxes';
import { FieldErrorLine } from './FieldErrorLine';
import { RadioButtonPicker } from './RadioButtonPicker';
import { type FormFieldProps, useFormField } from './useFormField';

export type RadioButtonsProps = Pick<FormFieldProps<ChoiceItem['value']>, 'name' | 'defaultValue' | 'rules'> & {
  items: readonly ChoiceItem[];
};

export function RadioButtons({ name, items, defaultValue, rules }: RadioButtonsProps) {
  const { value, onChange, frame } = useFormField(
    { name, rules, defaultValue, watchDefaultValue: false },
    defaultValue ?? null,
  );

  return (
    <>
      <RadioButtonPicker
        testID={TEST_IDS.RadioButtons_RadioButtonPick}
        value={value}
        items={items}
        onChange={onChange}
      />
      <FieldErrorLine
        message={frame.helperText}
        testID={TEST_IDS.RadioButtons_HelperText_Errors}
        iconTestID={TEST_IDS.RadioButtons_MaterialCommunityIcons}
      />
    </>
  );
}
