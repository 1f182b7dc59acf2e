import { TEST_IDS } from '@/core';
import { type FieldBinding, useFormField } from '@/ui/form/useFormField';
import type { ChoiceItem, ChoiceValue } from './ChoiceItem';
import { FieldErrorLine } from './FieldErrorLine';
import { RadioButtonPicker } from './RadioButtonPicker';

type RadioButtonsProps = FieldBinding<ChoiceValue> & {
  items: readonly ChoiceItem[];
  testID?: string;
};

export function RadioButtons({
  name,
  items,
  defaultValue,
  rules,
  testID = TEST_IDS.RadioButtons_RadioButtonPick,
}: RadioButtonsProps) {
  const { value, onChange, frame } = useFormField({ name, rules, defaultValue: defaultValue ?? null });

  return (
    <>
      <RadioButtonPicker testID={testID} value={value} items={items} onChange={onChange} />
      <FieldErrorLine
        message={frame.helperText}
        testID={TEST_IDS.RadioButtons_HelperText_Errors}
        iconTestID={TEST_IDS.RadioButtons_MaterialCommunityIcons}
      />
    </>
  );
}
